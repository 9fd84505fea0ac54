/*
 * Chooses how the page of a courier order looks from the order's status. The status is first
 * reduced to one of the keys of stages, which gives the title, the step and the footer; hasMap
 * then decides between a sheet over a map and a plain list. The same CourierOrderContent is used
 * in both. Nothing is remembered between renders, so a new order object is enough to move the page
 * on.
 */
import { translate } from '@/app/core/localization/translate'
import { DebtOrderOverview } from '@/app/features/debt/presentation/widgets/debt_order_overview'
import type { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import { isOrderInACompletedState } from '@/app/features/order/enums/enum_order_status'
import { courierOrderStatusOf, hasMap, OrderStatusCourier } from '@/app/features/order/enums/order_status'
import { CancelOrderFooter } from '@/app/features/order/presentation/widgets/cancel/cancel_order_footer'
import { CardDeliveryInfo } from '@/app/features/order/presentation/widgets/driver/card_delivery_info'
import { SharedOrderDriverDragableSheet } from '@/app/features/order/presentation/widgets/driver/shared_order_driver_dragable_sheet'
import { FollowedCourier } from '@/app/features/order/presentation/widgets/map/followed_courier'
import { MapOrderCourier } from '@/app/features/order/presentation/widgets/map/map_order_courier'
import { OrderRating } from '@/app/features/order/presentation/widgets/rating/order_rating'
import { LoadingBar } from '@/app/features/order/presentation/widgets/status_header/loading_bar'
import { CourierOrderContent } from './courier_order_content'
import styles from './courier_order_state_to_show.module.css'
import { RepeatOrderFooter } from './repeat_order_footer'

/**
 * Taken out of the enum so that they can serve as the keys of stages and be compared by short
 * names below.
 */
const { created, preparing, assigned, pickupArrived, onTheWay, completed, cancelled } = OrderStatusCourier

/** What the errand's page says of it, how far it is, and what can still be done. */
const stages = {
  [created]: { title: 'payorder_confirm', step: 1, Footer: CancelOrderFooter },
  [preparing]: { title: 'market_order_confirmed', step: 1, Footer: CancelOrderFooter },
  [assigned]: { title: 'market_order_confirmed', step: 2, Footer: CancelOrderFooter },
  [pickupArrived]: { title: 'market_order_confirmed', step: 2, Footer: undefined },
  [onTheWay]: { title: 'payorder_ontheway', step: 3, Footer: undefined },
  [completed]: { title: 'payorder_completed', step: 4, Footer: RepeatOrderFooter },
  [cancelled]: { title: 'order_cancelled', step: 4, Footer: RepeatOrderFooter },
} as const

/** A courier's errand, as it stands now. */
export function CourierOrderStateToShow({ order }: { order: CourierOrderModel }) {
  // Everything below works with this reduced status, except the sheet's isOver, which asks about
  // the order's own status. Each value that can come out needs an entry in stages, or the next
  // line would fail.
  const status = courierOrderStatusOf(order.orderStatus)
  // Footer has a capital letter because JSX would take a small one for an HTML tag. It is
  // undefined from the courier's arrival at the pickup until the errand is over, so there is no
  // button to cancel in that time.
  const { title, step, Footer } = stages[status]
  // Cancelled shares step 4 with completed, so the bar stops running for both. This flag sets them
  // apart: a cancelled order gets the notice colour and no delivery card.
  const isCancelled = status === cancelled
  // At a door nobody needs to be followed.
  const isDriving = status === assigned || status === onTheWay
  // An order on the way, for example, is at step 3 of 4 with the bar running, and its position is
  // polled every 6000 ms, which is six seconds. On arrival at the pickup pollMs becomes undefined.
  // The rating and the sign of a debt wait for completed, and the footer is told whether it lies
  // over a map.
  return (
    <div className={styles.view}>
      <LoadingBar
        title={translate(title)}
        currentStep={step}
        totalSteps={4}
        isRunning={step < 4}
        hasDebt={status === completed && Boolean(order.additionalInfo?.debt)}
        rating={status === completed && <OrderRating order={order} />}
        color={isCancelled ? 'var(--notice)' : undefined}
      />
      {hasMap(status) && <DebtOrderOverview order={order} />}
      {hasMap(status) ? (
        <SharedOrderDriverDragableSheet
          map={(coveredHeight) => (
            <FollowedCourier order={order} pollMs={isDriving ? 6000 : undefined}>
              {(position) => <MapOrderCourier order={order} driverPosition={position} coveredHeight={coveredHeight} />}
            </FollowedCourier>
          )}
          isOver={isOrderInACompletedState(order.orderStatus)}
          card={!isCancelled && <CardDeliveryInfo order={order} />}
        >
          <CourierOrderContent order={order} />
        </SharedOrderDriverDragableSheet>
      ) : (
        <div className={styles.details}>
          <CourierOrderContent order={order} />
        </div>
      )}
      {Footer && (
        <div className={styles.footer} data-is-over={hasMap(status)}>
          <Footer order={order} />
        </div>
      )}
    </div>
  )
}
