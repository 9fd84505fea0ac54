import type { OrderModel } from '@/app/features/order/data/models/order_model'
import { MarketOrderPageComeFromEnum } from '@/app/features/order/enums/market_order_page_come_from_enum'
import { OrderInProgressStateButton } from '@/app/features/order/presentation/widgets/order_in_progress_state_button'
import { OrderKind, orderNumberOf, orderTitleOf } from '@/app/features/order/presentation/widgets/order_kind'
import { openOrder } from '@/app/features/order/utils/open_order'
import { dayAndMonth } from '@/app/utils/time/date_texts'
import mark from '@/assets/images/zuvi_logox.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './orders_in_progress.module.css'

/** An order that is under way: what it is, and where it stands. It leads to its page. */
export function OrdersInProgress({ order }: { order: OrderModel }) {
  return (
    <button className={styles.order} onClick={() => void openOrder(order, MarketOrderPageComeFromEnum.home)}>
      <OrderKind className={styles.kind} order={order}>
        <TintedImage src={mark} color="white" width={18} height={18} />
      </OrderKind>
      <span className={styles.texts}>
        <b className="one">{orderTitleOf(order)}</b>
        <small className="one">
          {[orderNumberOf(order), dayAndMonth(order.createdAt)].filter(Boolean).join('  |  ')}
        </small>
      </span>
      <OrderInProgressStateButton order={order} />
    </button>
  )
}
