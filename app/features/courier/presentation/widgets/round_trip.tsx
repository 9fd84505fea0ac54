import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { AppSwitch } from '@/zuvi_ds/elements/switch/app_switch'
import { tellRefusal } from '../../utils/tell_refusal'
import { RouteMapCubit } from '../cubit/route_map_cubit'
import styles from './round_trip.module.css'

/** Has the courier return to the first stop, or not. */
export function RoundTrip() {
  const route = useCubit(RouteMapCubit)
  const isRoundTrip = useCubitState(RouteMapCubit, (state) => state.isRoundTrip)
  const change = (isWanted: boolean) => {
    if (route.state.areFirstAndLastPointsEqual) return tellRefusal('round_trip_check_same_points')
    if (isWanted) new ZuviAnalytics().logCourierLocation('rt')
    route.setRoundTrip(isWanted)
  }
  return (
    <section className={styles.row}>
      <div className="grow">
        <h3 className="one">{translate('roundtrip_title')}</h3>
        <p className="two">{translate('roundtrip_subtitle')}</p>
      </div>
      <AppSwitch label={translate('roundtrip_title')} value={isRoundTrip} activeColor="#16fbae" onChanged={change} />
    </section>
  )
}
