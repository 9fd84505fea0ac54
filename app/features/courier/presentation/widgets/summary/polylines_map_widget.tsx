import { useEffect, useMemo, useState } from 'react'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { MapImplementation } from '@/app/features/location/presentation/widgets/map/map_implementation'
import type { ZuviMap } from '@/app/features/location/presentation/widgets/map/zuvi_map'
import { boundsOf, markersOf } from '../../../utils/route_on_map'
import { PolylinesRoutesCubit } from '../../cubit/polylines_routes_cubit'
import { RouteMapCubit } from '../../cubit/route_map_cubit'

/** The route on a map to look at. */
export function PolylinesMapWidget() {
  const routes = useCubitState(RouteMapCubit, (state) => state.routes)
  const way = useCubitState(PolylinesRoutesCubit)
  const stops = useMemo(() => way.orderOf(routes), [way, routes])
  const markers = useMemo(() => markersOf(stops), [stops])
  const [map, setMap] = useState<ZuviMap>()
  const lines = way.response?.polylines
  useEffect(() => {
    // Pins stand on their places.
    if (stops.length > 0) map?.animateCamera(boundsOf(stops, lines), 15, { top: 35 })
  }, [map, stops, lines])

  if (!stops[0]) return null
  return (
    <MapImplementation
      initialPosition={stops[0].position}
      zoom={12}
      markersInfo={markers}
      polylines={lines}
      hasGestures={false}
      onMapCreated={setMap}
    />
  )
}
