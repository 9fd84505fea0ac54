import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { DebtOrderOverview } from '@/app/features/debt/presentation/widgets/debt_order_overview'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { NoteBox } from '@/app/shared/presentation/widgets/notices/note_box'
import { utilGetDynamicTexts, utilGetYappySettingMsg } from '@/app/utils/calls/util_settings_messages'
import type { MarketOrderModel } from '../../data/models/market_order_model'
import { isOrderInACompletedState } from '../../enums/enum_order_status'
import { hasMap, marketOrderStatusOf, OrderStatus } from '../../enums/order_status'
import { utilShouldShowYappyWarning } from '../../utils/util_order_payment'
import { CancelOrderFooter } from './cancel/cancel_order_footer'
import { MarketOrderContent } from './details/market_order_content'
import { CardDeliveryInfo } from './driver/card_delivery_info'
import { SharedOrderDriverDragableSheet } from './driver/shared_order_driver_dragable_sheet'
import { FollowedCourier } from './map/followed_courier'
import { MapOrderMarketPlace } from './map/map_order_marketplace'
import { MarketOrderPreparingAnimation } from './market_order_preparing_animation'
import styles from './market_order_state_to_show.module.css'
import { OrderRating } from './rating/order_rating'
import { YappyWarningMarket } from './refund/yappy_warning_market'
import { LoadingBar } from './status_header/loading_bar'

/** An order of a merchant's goods, as it stands now. */
export function MarketOrderStateToShow({ order }: { order: MarketOrderModel }) {
  const status = marketOrderStatusOf(order.orderStatus)
  return (
    <div className={styles.view}>
      {utilShouldShowYappyWarning(order) && (
        <div className={styles.notice}>
          <YappyWarningMarket order={order} />
        </div>
      )}
      <MarketOrderHeader order={order} status={status} />
      {hasMap(status) && status !== OrderStatus.pickup && <DebtOrderOverview order={order} />}
      {hasMap(status) ? (
        <SharedOrderDriverDragableSheet
          map={(coveredHeight) => (
            <FollowedCourier order={order} pollMs={5000}>
              {(position) => (
                <MapOrderMarketPlace order={order} driverPosition={position} coveredHeight={coveredHeight} />
              )}
            </FollowedCourier>
          )}
          isOver={isOrderInACompletedState(order.orderStatus)}
          card={status !== OrderStatus.cancelled && <CardDeliveryInfo order={order} />}
        >
          <MarketOrderContent order={order} />
        </SharedOrderDriverDragableSheet>
      ) : (
        <div className={styles.details}>
          {status === OrderStatus.preparing && <MarketOrderPreparingAnimation color={order.orderColor} />}
          <MarketOrderContent order={order} />
        </div>
      )}
      {status === OrderStatus.created && <CancelOrderFooter order={order} />}
    </div>
  )
}

interface MarketOrderHeaderProps {
  order: MarketOrderModel
  status: OrderStatus
}

function MarketOrderHeader({ order, status }: MarketOrderHeaderProps) {
  if (status === OrderStatus.pendingPayment) return <PendingPaymentHeader />
  const { name, step, isOver } = stages[status]
  const isCancelled = name === 'cancelled'
  return (
    <LoadingBar
      title={utilGetDynamicTexts(`${name}_title`)}
      subtitle={isCancelled ? undefined : utilGetDynamicTexts(`${name}_text`)}
      hasDebt={step > 3 && !isCancelled && Boolean(order.additionalInfo?.debt)}
      rating={status === OrderStatus.completed && <OrderRating order={order} />}
      currentStep={step}
      totalSteps={5}
      isRunning={!isOver}
      color={isCancelled ? 'var(--notice)' : undefined}
    />
  )
}

/** The names that begin the keys of their texts, and how far they are. */
const stages = {
  [OrderStatus.created]: { name: 'confirming', step: 1, isOver: false },
  [OrderStatus.preparing]: { name: 'preparing', step: 2, isOver: false },
  [OrderStatus.pickup]: { name: 'pickup', step: 3, isOver: false },
  [OrderStatus.onTheWay]: { name: 'ontheway', step: 4, isOver: false },
  [OrderStatus.completed]: { name: 'completed', step: 5, isOver: true },
  [OrderStatus.cancelled]: { name: 'cancelled', step: 5, isOver: true },
} as const

function PendingPaymentHeader() {
  const { yappySettings } = useCubitState(GlobalSettingsCubit)
  return (
    <>
      <div className={styles.notice}>
        <NoteBox>{utilGetYappySettingMsg('pending_payment_warning_message', yappySettings)}</NoteBox>
      </div>
      <LoadingBar title={translate('market_order_pending_payment')} currentStep={1} totalSteps={1} isRunning />
    </>
  )
}
