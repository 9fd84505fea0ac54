import type { ZuviPolylineModel } from '@/app/features/location/data/models/zuvi_polyline_model'
import type { RouteMapModel } from './route_map_model'

/** The way from one stop to the next, as orders keep it. */
export interface ListPolyline {
  /** In metres. */
  readonly distance: string
  /** In seconds. */
  readonly duration: string
  /** Encoded, one for each step. */
  readonly polylines: readonly string[]
}

/** The way through all stops of a route. */
export interface PolyLinesResponse {
  readonly polylines: readonly ZuviPolylineModel[]
  /** In metres. */
  readonly totalDistance: number
  /** In seconds. */
  readonly totalDuration: number
  /** Which stop comes next, counted from the one after the first. */
  readonly waypointOrder: readonly number[]
  readonly legs: readonly ListPolyline[]
}

/** The stops in the order of an optimised way. Each keeps its place on the customer's own route. */
export function reorderRoutes(
  routes: readonly RouteMapModel[],
  waypointOrder: readonly number[],
): readonly RouteMapModel[] {
  return [...routes.slice(0, 1), ...waypointOrder.flatMap((index) => routes[index + 1] ?? [])]
}
