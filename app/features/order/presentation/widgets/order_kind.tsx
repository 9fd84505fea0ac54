import type { ReactNode } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { translate } from '@/app/core/localization/translate'
import { Icon } from '@/zuvi_ds/icons/icon'
import { CourierOrderModel } from '../../data/models/courier_order_model'
import type { OrderModel } from '../../data/models/order_model'
import { EnumOrderStatus } from '../../enums/enum_order_status'
import { numberOfOrder } from '../../utils/number_of_order'
import styles from './order_kind.module.css'

interface OrderKindProps {
  className: string | undefined
  order: OrderModel
  /** The service's own sign, for an errand. */
  children: ReactNode
}

/** The start of an order's card: the colour and the sign of the kind of shop. */
export function OrderKind({ className, order, children }: OrderKindProps) {
  const isErrand = order instanceof CourierOrderModel
  const businessType = isErrand ? undefined : order.businessType
  const color = isErrand ? 'var(--brand)' : BusinessTypeConstanst.getColorFromBusinessId(businessType)
  return (
    <span className={`${styles.kind} ${className}`} style={{ backgroundColor: color }}>
      {isErrand ? children : <Icon icon={BusinessTypeConstanst.getIconFromBusinessId(businessType)} size={22} />}
    </span>
  )
}

export function orderTitleOf(order: OrderModel): string {
  return order instanceof CourierOrderModel ? translate('what_you_want') : order.merchantName
}

/** An order has no number for customers as long as Yappy awaits its payment. */
export function orderNumberOf(order: OrderModel): string | undefined {
  if (order.orderStatus === EnumOrderStatus.pendingPayment) return translate('yappy_pending_order')
  const number = numberOfOrder(order)
  return number && `#${number}`
}
