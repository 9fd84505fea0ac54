import { useMemo } from 'react'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { PolylinesRoutesCubit } from './polylines_routes_cubit'
import { RouteMapCubit } from './route_map_cubit'

/** The stops in the order in which the courier comes to them, and the lines between them. */
export function useWay() {
  const routes = useCubitState(RouteMapCubit, (state) => state.routes)
  const way = useCubitState(PolylinesRoutesCubit)
  const stops = useMemo(() => way.orderOf(routes), [way, routes])
  return { stops, lines: way.response?.polylines }
}
