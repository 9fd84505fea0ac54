import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { MarketCheckoutCostsLoading } from '@/app/features/marketplace/checkout/presentation/widgets/costs/market_checkout_costs_loading'
import { getWarningByMerchant } from '@/app/shared/presentation/widgets/costs/amount_warnings'
import { CourierCharge } from '@/app/shared/presentation/widgets/costs/courier_charge'
import { SharedTotalWidget } from '@/app/shared/presentation/widgets/costs/shared_fare_widget'
import { useSeenChange } from '@/app/utils/hooks/use_seen_change'
import type { FareEstimateModel } from '../../../data/models/fare_estimate_model'
import { useSelectedFare } from '../../cubit/use_selected_fare'
import { VehicletypeCubit } from '../../cubit/vehicletype_cubit'
import { NoFares } from '../details/vehicle_fares'
import styles from './vehicles_checkout_costs.module.css'

/** What the errand costs with the chosen vehicle. If that changes, it does so before the customer's eyes. */
export function VehiclesCheckoutCosts() {
  const fare = useSelectedFare()
  const refusal = useCubitState(VehicletypeCubit, (state) => state.refusal)
  const costs = useSeenChange(fare)
  return (
    <section ref={costs} className={styles.costs}>
      {fare ? <Costs fare={fare} /> : refusal ? <NoFares refusal={refusal} /> : <MarketCheckoutCostsLoading />}
    </section>
  )
}

function Costs({ fare: { charges, total } }: { fare: FareEstimateModel }) {
  const warning = (position: 'top' | 'icon' | 'down') =>
    getWarningByMerchant({ isDetail: false, isMarket: false, position, total })
  return (
    <>
      {warning('top')}
      <CourierCharge kind="base" amount={charges.baseFare} />
      <CourierCharge kind="return" amount={charges.returnFare} />
      <CourierCharge kind="delivery" amount={charges.deliveryFare} />
      <CourierCharge kind="distance" amount={charges.distanceFare} />
      <CourierCharge kind="time" amount={charges.timeFare} />
      <CourierCharge kind="waitTime" amount={charges.waitTimeFare} />
      <CourierCharge kind="taxes" amount={charges.taxes} />
      {warning('icon') || <SharedTotalWidget title={translate('step3_total')} total={total} />}
      {warning('down')}
    </>
  )
}
