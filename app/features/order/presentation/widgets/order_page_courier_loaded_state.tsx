import { isOrderCancelled, isOrderInACompletedState } from '../../enums/enum_order_status'
import { getEnumOrderStatusValue } from '../../enums/enum_order_status_value'
import { courierOrderStatusOf, OrderStatusCourier } from '../../enums/order_status'
import type { CourierOrderModel } from '../../data/models/courier_order_model'
import { OrderCosts } from './costs/order_costs'
import { OrderPaymentMethod } from './details/order_payment_method'
import styles from './market_order_state_to_show.module.css'
import { LoadingBar } from './status_header/loading_bar'

const steps: Readonly<Record<OrderStatusCourier, number>> = {
  [OrderStatusCourier.created]: 1,
  [OrderStatusCourier.preparing]: 1,
  [OrderStatusCourier.assigned]: 2,
  [OrderStatusCourier.pickupArrived]: 2,
  [OrderStatusCourier.onTheWay]: 3,
  [OrderStatusCourier.completed]: 4,
  [OrderStatusCourier.cancelled]: 4,
}

/** A courier's errand, as it stands now. */
export function OrderPageCourierLoadedState({ order }: { order: CourierOrderModel }) {
  const { orderStatus, type } = order
  return (
    <div className={styles.view}>
      <LoadingBar
        title={getEnumOrderStatusValue(orderStatus, type).title}
        currentStep={steps[courierOrderStatusOf(orderStatus)]}
        totalSteps={4}
        isRunning={!isOrderInACompletedState(orderStatus)}
        color={isOrderCancelled(orderStatus) ? 'var(--notice)' : undefined}
      />
      <div className={styles.details}>
        <OrderPaymentMethod order={order} />
        <OrderCosts order={order} />
      </div>
    </div>
  )
}
