/*
 * Shows the errand's stops and lines on a map, with a bar for the selected stop and a panel to go
 * on. A tap on a marker changes the selection, and StopBar hands that stop to RouteMapCubit for
 * editing. The camera waits for the map, which arrives through onMapCreated, and then fits itself
 * to the stops and lines.
 */
import { useEffect, useMemo, useRef, useState } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { usePage } from '@/app/core/routes/page'
import { MapImplementation } from '@/app/features/location/presentation/widgets/map/map_implementation'
import type { ZuviMap } from '@/app/features/location/presentation/widgets/map/zuvi_map'
import { utilStepColor } from '@/app/features/location/utils/util_step'
import { AppZoomIn } from '@/zuvi_ds/elements/animated/app_zoom'
import type { RouteMapModel } from '../../data/models/route_map_model'
import { boundsOf, markersOf, pinAt } from '../../utils/route_on_map'
import { PolylinesRoutesCubit } from '../cubit/polylines_routes_cubit'
import { RouteMapCubit } from '../cubit/route_map_cubit'
import { useWay } from '../cubit/use_way'
import styles from './interactive_polyline_map_widget.module.css'
import { PolylinesBtnContinue } from './polylines_btn_continue'
import { PolylinesSettings } from './polylines_settings'
import { SharedPinRoute } from './shared_pin_route'

/** The route on a map that answers to fingers. A tap on a pin tells its stop, which can then be changed. */
export function InteractivePolylineMapWidget() {
  const { stops, lines } = useWay()
  const [map, setMap] = useState<ZuviMap>()
  // A lone stop is selected from the start. This counts for the first render only; stops that
  // change later do not select anything by themselves.
  const [selected, setSelected] = useState(stops.length === 1 ? stops[0] : undefined)
  const panel = useRef<HTMLDivElement>(null)

  // A second tap on the same pin takes the selection back. The setter is given the latest
  // selection, so the markers depend on the stops alone and are not rebuilt with each tap.
  const markers = useMemo(
    () => markersOf(stops, (stop) => setSelected((last) => (last === stop ? undefined : stop))),
    [stops],
  )
  // Runs again when the map arrives or the route changes. The panel is measured at that moment, so
  // that the route is fitted into the part of the map it leaves free.
  useEffect(() => {
    if (stops.length === 0) return
    // Above stands the bar of the stop that is tapped.
    const covered = { top: 50, bottom: panel.current?.offsetHeight ?? 0 }
    map?.animateCamera(boundsOf(stops, lines), 35, covered)
  }, [map, stops, lines])

  // Stands below the hooks, because React needs the same hooks in every render. Past this line
  // there is a first stop to place the map by.
  if (!stops[0]) return null
  return (
    <div className={styles.area}>
      <div className={styles.map}>
        <MapImplementation
          initialPosition={stops[0].position}
          zoom={12}
          markersInfo={markers}
          polylines={lines}
          onMapCreated={setMap}
        />
      </div>
      {selected && (
        <div key={selected.indexID} className={styles.stop}>
          <AppZoomIn>
            <StopBar stop={selected} stops={stops} />
          </AppZoomIn>
        </div>
      )}
      <div ref={panel} className={styles.panel}>
        {stops.length > 1 && <PolylinesSettings />}
        <PolylinesBtnContinue onContinue={() => setSelected(undefined)} />
      </div>
    </div>
  )
}

function StopBar({ stop, stops }: { stop: RouteMapModel; stops: readonly RouteMapModel[] }) {
  const route = useCubit(RouteMapCubit)
  const page = usePage()
  // Editing is withheld once an optimized route has more than two stops. With three stops the
  // pencil goes; with two it stays even if the route is optimized.
  const isOptimized = useCubitState(PolylinesRoutesCubit, ({ optimizedResponse }) => optimizedResponse !== undefined)
  // Found by identity, so the stop must be the very object in the list. The colour letters run
  // from a at 0 to g at 6, and any other index falls back to a.
  const index = stops.indexOf(stop)
  // The stop is handed over before the page is replaced, so the cubit already knows which one is
  // being edited when the next page opens.
  const edit = () => {
    route.editRoute(stop)
    page.replace('/map_routes/map-routes-edit')
  }
  return (
    <SharedPinRoute
      color={utilStepColor('abcdefg'[index] ?? 'a')}
      title={stop.name}
      pin={pinAt(stops, index)}
      showEdit={!(isOptimized && stops.length > 2)}
      onTap={edit}
    />
  )
}
