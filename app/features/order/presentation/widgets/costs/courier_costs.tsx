import { translate, type TextKey } from '@/app/core/localization/translate'
import { getWarningByMerchant } from '@/app/shared/presentation/widgets/costs/amount_warnings'
import { explainCost } from '@/app/shared/presentation/widgets/costs/explain_cost'
import { SharedFareWidget, SharedTotalWidget } from '@/app/shared/presentation/widgets/costs/shared_fare_widget'
import type { CourierOrderModel } from '../../../data/models/courier_order_model'
import { isOrderInACompletedState } from '../../../enums/enum_order_status'

const explanation = (title: TextKey, text: TextKey) => ({
  showInfoIcon: true,
  onTap: () => explainCost(translate(title), translate(text)),
})

/** What a courier's errand costs. */
export function CourierCosts({ order }: { order: CourierOrderModel }) {
  const { additionalInfo: info, orderDetails, orderStatus, calculatedTotal: total } = order
  const breakdown = info?.deliveryChargeBreakdown
  // Orders from partners' own shops write a zero where the figure of the errand itself holds.
  const isFromApi = orderDetails?.requestMetadata?.platform?.toLowerCase() === 'api'
  const known = (amount: number | undefined) => (isFromApi ? amount || undefined : amount)
  const warning = (position: 'top' | 'icon' | 'down', padding: string) =>
    !isOrderInACompletedState(orderStatus) && getWarningByMerchant({ isMarket: false, position, total, padding })

  return (
    <>
      {warning('top', '0 0 15px')}
      <SharedFareWidget title={translate('step3_base_fare')} amount={info?.baseFare} />
      <SharedFareWidget
        title={translate('step3_return_fare')}
        amount={known(breakdown?.returnFare) ?? info?.returnFare}
      />
      <SharedFareWidget
        title={translate('step3_distance_fare')}
        amount={isFromApi ? info?.distanceFare : info?.additionalDistance}
      />
      <SharedFareWidget
        title={translate('step3_delivery_fare')}
        amount={breakdown?.deliveryCharge || (isFromApi ? info?.deliveryFare : info?.additionalPoint)}
      />
      <SharedFareWidget
        title={translate('order_cost_time_fare')}
        titleFirstLine={translate('order_cost_time_of')}
        titleSecondLine={translate('order_cost_additional_time')}
        amount={known(breakdown?.timeFare) ?? info?.timeFare}
        {...explanation('order_cost_time_fare', 'order_cost_time_fare_body')}
      />
      <SharedFareWidget
        title={translate('order_cost_wait_time_fare')}
        titleFirstLine={translate('order_cost_time_of')}
        titleSecondLine={translate('order_cost_additional_wait_time')}
        amount={known(breakdown?.waitTimeFare) ?? info?.waitTimeFare}
        {...explanation('order_cost_wait_time_fare', 'order_cost_wait_time_fare_body')}
      />
      <SharedFareWidget
        title={translate('step3_taxes_fare')}
        amount={known(breakdown?.taxFare) ?? (isFromApi ? info?.taxes : info?.taxesFare)}
        {...explanation('step3_taxes_title', 'step3_taxes_text')}
      />
      <SharedFareWidget title={translate('order_to_collect_charge')} amount={info?.totalCollect} />
      <SharedFareWidget title={translate('order_service_charge')} amount={info?.serviceCharge} />
      <SharedFareWidget title={translate('order_tip')} amount={info?.tip} greyTitle />
      {warning('icon', '15px 0 0') || <SharedTotalWidget title={translate('step3_total')} total={total} />}
      {warning('down', '15px 0 0')}
    </>
  )
}
