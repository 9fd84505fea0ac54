import { translate } from '@/app/core/localization/translate'
import { getWarningByMerchant } from '@/app/shared/presentation/widgets/costs/amount_warnings'
import { CourierCharge } from '@/app/shared/presentation/widgets/costs/courier_charge'
import { SharedTotalWidget } from '@/app/shared/presentation/widgets/costs/shared_fare_widget'
import { useSelectedFare } from '../../cubit/use_selected_fare'
import styles from './vehicles_checkout_costs.module.css'

/** What the errand costs with the chosen vehicle, line by line. */
export function VehiclesCheckoutCosts() {
  const { charges, total = 0 } = useSelectedFare() ?? {}
  const warning = (position: 'top' | 'icon' | 'down') =>
    getWarningByMerchant({ isDetail: false, isMarket: false, position, total })
  return (
    <section className={styles.costs}>
      {warning('top')}
      <CourierCharge kind="base" amount={charges?.baseFare} />
      <CourierCharge kind="return" amount={charges?.returnFare} />
      <CourierCharge kind="delivery" amount={charges?.deliveryFare} />
      <CourierCharge kind="distance" amount={charges?.distanceFare} />
      <CourierCharge kind="time" amount={charges?.timeFare} />
      <CourierCharge kind="waitTime" amount={charges?.waitTimeFare} />
      <CourierCharge kind="taxes" amount={charges?.taxes} />
      {warning('icon') || <SharedTotalWidget title={translate('step3_total')} total={total} />}
      {warning('down')}
    </section>
  )
}
