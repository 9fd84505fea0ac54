import type { CSSProperties } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { translate } from '@/app/core/localization/translate'
import { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import { EnumOrderStatus } from '@/app/features/order/enums/enum_order_status'
import { MarketOrderPageComeFromEnum } from '@/app/features/order/enums/market_order_page_come_from_enum'
import { OrderInProgressStateButton } from '@/app/features/order/presentation/widgets/order_in_progress_state_button'
import { openOrder } from '@/app/features/order/utils/open_order'
import { dayAndMonth } from '@/app/utils/time/date_texts'
import mark from '@/assets/images/zuvi_logox.png'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './orders_in_progress.module.css'

/** An order that is under way: what it is, and where it stands. It leads to its page. */
export function OrdersInProgress({ order }: { order: OrderModel }) {
  const isUnpaid = order.orderStatus === EnumOrderStatus.pendingPayment
  const number = isUnpaid ? translate('yappy_pending_order') : `#${order.orderId}`
  return (
    <button className={styles.order} onClick={() => openOrder(order, MarketOrderPageComeFromEnum.home)}>
      <OrderInProgressLogo order={order} />
      <span className={styles.texts}>
        <b className="one">{titleOf(order)}</b>
        <small className="one">{`${number}  |  ${dayAndMonth(order.createdAt)}`}</small>
      </span>
      <OrderInProgressStateButton order={order} />
    </button>
  )
}

function titleOf(order: OrderModel): string {
  if (order instanceof CourierOrderModel) return translate('what_you_want')
  return order.merchant?.name ?? order.additionalInfo?.merchantName ?? ''
}

/** The sign of the kind of shop, or of the service itself for an errand. */
function OrderInProgressLogo({ order }: { order: OrderModel }) {
  if (order instanceof CourierOrderModel) {
    return (
      <span className={styles.kind} style={{ '--biz': 'var(--brand)' } as CSSProperties}>
        <TintedImage src={mark} color="white" width={18} height={18} />
      </span>
    )
  }
  const businessType = order.merchant?.businessType ?? order.additionalInfo?.merchantBusinessType
  const color = BusinessTypeConstanst.getColorFromBusinessId(businessType)
  return (
    <span className={styles.kind} style={{ '--biz': color } as CSSProperties}>
      <Icon icon={BusinessTypeConstanst.getIconFromBusinessId(businessType)} size={22} />
    </span>
  )
}
