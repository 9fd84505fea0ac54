import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { getWarningByMerchant } from '@/app/shared/presentation/widgets/costs/amount_warnings'
import { explainCost, explainCostInParts } from '@/app/shared/presentation/widgets/costs/explain_cost'
import { SharedFareWidget, SharedTotalWidget } from '@/app/shared/presentation/widgets/costs/shared_fare_widget'
import { utilGetYappySettingMsg } from '@/app/utils/calls/util_settings_messages'
import type { DeliveryChargeBreakdown } from '../../../data/models/additional_info'
import type { MarketOrderModel } from '../../../data/models/market_order_model'
import { isOrderInACompletedState } from '../../../enums/enum_order_status'
import { mayTotalVary } from './variable_total'

/** The costs as the older backend tells them: always the same lines. */
export function MarketPlaceCosts({ order }: { order: MarketOrderModel }) {
  const { additionalInfo: info, calculatedTotal: total, orderDetails, orderStatus } = order
  const { yappySettings } = useCubitState(GlobalSettingsCubit)
  const breakdown = info?.deliveryChargeBreakdown
  const subtotal = info?.subtotal ?? order.subtotal
  const originalSubtotal = info?.originalSubtotal || subtotal
  const hasTipFailed = orderDetails?.payments?.tip?.metadata?.tokenizedPayment?.error !== undefined
  const adjustment = utilGetYappySettingMsg('market_checkout_adjustment', yappySettings)
  const explainAdjustment = () =>
    explainCost(adjustment, utilGetYappySettingMsg('market_checkout_adjustment_text', yappySettings))
  const isDeliveryExplained = isOrderInACompletedState(orderStatus) && breakdown && !isDeliveryChargeEmpty(breakdown)
  const warning = (position: 'top' | 'icon' | 'down') =>
    mayTotalVary(order) &&
    getWarningByMerchant({ merchantId: info?.merchantBusinessType, position, total, padding: '15px 0 0' })

  return (
    <>
      <h3>{translate('invoice_breakdown')}</h3>
      {warning('top')}
      <SharedFareWidget title={translate('market_checkout_sub_total')} amount={originalSubtotal} />
      <SharedFareWidget
        title={adjustment}
        amount={subtotal - originalSubtotal}
        showInfoIcon
        onTap={explainAdjustment}
      />
      <SharedFareWidget
        title={translate('market_checkout_delivery_cost')}
        amount={breakdown?.deliveryCharge ?? info?.deliveryCharges ?? order.shippingCost}
        showInfoIcon={isDeliveryExplained}
        onTap={isDeliveryExplained ? () => explainDelivery(breakdown) : undefined}
      />
      <SharedFareWidget
        title={translate('market_checkout_other_charges')}
        amount={(info?.packingCharges ?? order.packingCharges) + (info?.servicesCharges ?? 0)}
      />
      <SharedFareWidget title={translate('market_checkout_taxes')} amount={info?.taxes ?? order.tax} />
      {!hasTipFailed && <SharedFareWidget title={translate('order_tip')} amount={info?.tip} greyTitle />}
      {warning('icon') || <SharedTotalWidget title={translate('market_checkout_total')} total={total} />}
      {warning('down')}
    </>
  )
}

const isDeliveryChargeEmpty = (breakdown: DeliveryChargeBreakdown): boolean =>
  !breakdown.deliveryCharge && partsOf(breakdown).every(({ amount }) => !amount)

function explainDelivery(breakdown: DeliveryChargeBreakdown): void {
  const total = { amount: breakdown.deliveryCharge }
  explainCostInParts(translate('market_checkout_delivery_cost'), partsOf(breakdown), total)
}

const partsOf = (breakdown: DeliveryChargeBreakdown) => [
  { title: translate('step3_base_fare'), amount: breakdown.baseFare },
  { title: translate('step3_return_fare'), amount: breakdown.returnFare },
  { title: translate('market_order_delivery_fare'), amount: breakdown.deliveryFare },
  { title: translate('step3_distance_fare'), amount: breakdown.distanceFare },
  { title: translate('order_cost_time_fare'), amount: breakdown.timeFare },
  { title: translate('order_cost_wait_time_fare'), amount: breakdown.waitTimeFare },
  { title: translate('step3_taxes_title'), amount: breakdown.taxFare ?? breakdown.serviceTax },
]
