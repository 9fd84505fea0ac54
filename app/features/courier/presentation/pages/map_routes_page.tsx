import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { SharedSearchInputAddress } from '@/app/shared/presentation/widgets/input_search/shared_search_input_address'
import { SharedInitialInfo } from '@/app/shared/presentation/widgets/location/shared_initial_info'
import { completeStop, mapRouteRouter, searchPlace } from '../../utils/map_route_router'
import { navigateHome } from '../../utils/navigate_home'
import { mostStops, RouteMapCubit } from '../cubit/route_map_cubit'
import { ButtonEnd } from '../widgets/button_end'
import { CourierPageFrame } from '../widgets/courier_page_frame'
import { RoundTrip } from '../widgets/round_trip'
import { SharedAddPoint } from '../widgets/shared_add_point'
import { StopRow } from '../widgets/stop_row'
import styles from './map_routes_page.module.css'

/** The first step of an errand: where the courier goes, one stop after the other. */
export default function MapRoutesPage() {
  useScreenName('zuvi_page_courier_step1')
  useBackGuard(() => void navigateHome())
  const isEmpty = useCubitState(RouteMapCubit, ({ routes }) => routes.length === 0)
  return (
    <CourierPageFrame step={1}>
      <div className={styles.stops}>{isEmpty ? <InitialMapRoutesPage /> : <Stops />}</div>
      {!isEmpty && <ButtonEnd />}
    </CourierPageFrame>
  )
}

function InitialMapRoutesPage() {
  return (
    <>
      <SharedSearchInputAddress
        showAvatar
        letter="A"
        avatarColor="var(--brand-line)"
        showMoreIcon
        readOnly
        hintText={translate('starting_point')}
        hintColor="var(--ink-soft)"
        fillColor="var(--paper-off)"
        borderColor="var(--brand-line)"
        onTap={() => void mapRouteRouter()}
      />
      <SharedAddPoint enabled onTap={() => void searchPlace('A').then(completeStop)} />
      <PleaseComplete />
    </>
  )
}

function Stops() {
  const { routes, routeEditing, isRoundTrip, areFirstAndLastPointsEqual } = useCubitState(RouteMapCubit)
  const isEditing = routeEditing !== undefined
  const isFull = routes.length >= mostStops
  return (
    <>
      {routes.map((stop) => (
        <StopRow key={stop.indexID} stop={stop} />
      ))}
      {isRoundTrip && !areFirstAndLastPointsEqual && (
        <div className={styles.way_back}>
          <SharedSearchInputAddress
            showAvatar
            letter="A"
            showMoreIcon={!isFull}
            readOnly
            hintText={translate('payorder_return')}
            color="var(--ink)"
            fillColor="var(--paper-off)"
            borderColor="var(--line)"
          />
        </div>
      )}
      {!isFull && (
        <SharedAddPoint
          enabled={!isEditing}
          borderColor={routes.length === 1 && !isEditing ? 'var(--brand)' : undefined}
          onTap={() => void mapRouteRouter({ newRoute: true })}
        />
      )}
      {routes.length === 1 && !isEditing && <PleaseComplete />}
      {routes.length > 1 && !isEditing && <RoundTrip />}
    </>
  )
}

const PleaseComplete = () => (
  <SharedInitialInfo title={translate('please_complete')} color="var(--brand)" spaceAbove={31} />
)
