import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { explainCost } from '@/app/shared/presentation/widgets/costs/explain_cost'
import { SharedTextHighlight } from '@/app/shared/presentation/widgets/text/shared_text_highlight'
import { AppSwitch } from '@/zuvi_ds/elements/switch/app_switch'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { backToStops } from '../../utils/map_route_router'
import { PolylinesRoutesCubit } from '../cubit/polylines_routes_cubit'
import { RouteMapCubit } from '../cubit/route_map_cubit'
import styles from './polylines_settings.module.css'

/** How long and how far the way is, and how it can still be changed. */
export function PolylinesSettings() {
  const { totalDuration, totalDistance } = useCubitState(PolylinesRoutesCubit)
  const canBeOptimized = useCubitState(RouteMapCubit, ({ routes }) => routes.length > 2)
  return (
    <section className={styles.card}>
      <div className="grow">
        <PolylineDuration duration={totalDuration} />
        <PolylineDistance distance={totalDistance} />
        {canBeOptimized && <OptimizeRoute />}
      </div>
      <button className={styles.edit} onClick={backToStops}>
        <Icon icon={AppIcons.pencil} size={15} color="#009999" />
        {translate('edit_route')}
      </button>
    </section>
  )
}

export const PolylineDuration = ({ duration }: { duration: number }) => (
  <p className={styles.fact}>
    {translate('step3_duration')}
    <b>{duration} min</b>
  </p>
)

export const PolylineDistance = ({ distance }: { distance: string }) => (
  <p className={styles.fact}>
    {translate('step3_travel')}
    <b>{distance} Km</b>
  </p>
)

function OptimizeRoute() {
  const route = useCubit(RouteMapCubit)
  const polylines = useCubit(PolylinesRoutesCubit)
  const isOptimized = useCubitState(PolylinesRoutesCubit, (state) => state.isOptimized)
  const change = (isWanted: boolean) => {
    const { routes, isRoundTrip } = route.state
    void polylines.getPolyLinesOptimize(routes, isWanted, isRoundTrip)
  }
  return (
    <div className={styles.optimize}>
      <span className="one">{translate('route_optimize')}</span>
      <button className="touch" aria-label={translate('route_optimize_description')} onClick={explain}>
        <Icon icon={AppIcons.info} size={20} color="var(--notice)" />
      </button>
      <AppSwitch label={translate('route_optimize')} value={isOptimized} onChanged={change} />
    </div>
  )
}

const explain = () =>
  explainCost(
    translate('route_optimize'),
    <SharedTextHighlight
      text={translate('route_optimize_description')}
      highlights={['costos']}
      highlightStyle={{ fontWeight: 600 }}
    />,
  )
