import { translate } from '@/app/core/localization/translate'
import { getWarningByMerchant } from '@/app/shared/presentation/widgets/costs/amount_warnings'
import { CourierCharge } from '@/app/shared/presentation/widgets/costs/courier_charge'
import { SharedFareWidget, SharedTotalWidget } from '@/app/shared/presentation/widgets/costs/shared_fare_widget'
import type { CourierOrderModel } from '../../../data/models/courier_order_model'
import { isOrderInACompletedState } from '../../../enums/enum_order_status'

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
      <CourierCharge kind="base" amount={info?.baseFare} />
      <CourierCharge kind="return" amount={known(breakdown?.returnFare) ?? info?.returnFare} />
      <CourierCharge kind="distance" amount={isFromApi ? info?.distanceFare : info?.additionalDistance} />
      <CourierCharge
        kind="delivery"
        amount={breakdown?.deliveryCharge || (isFromApi ? info?.deliveryFare : info?.additionalPoint)}
      />
      <CourierCharge kind="time" amount={known(breakdown?.timeFare) ?? info?.timeFare} />
      <CourierCharge kind="waitTime" amount={known(breakdown?.waitTimeFare) ?? info?.waitTimeFare} />
      <CourierCharge kind="taxes" amount={known(breakdown?.taxFare) ?? (isFromApi ? info?.taxes : info?.taxesFare)} />
      <SharedFareWidget title={translate('order_to_collect_charge')} amount={info?.totalCollect} />
      <SharedFareWidget title={translate('order_service_charge')} amount={info?.serviceCharge} />
      <SharedFareWidget title={translate('order_tip')} amount={info?.tip} greyTitle />
      {warning('icon', '15px 0 0') || <SharedTotalWidget title={translate('step3_total')} total={total} />}
      {warning('down', '15px 0 0')}
    </>
  )
}
