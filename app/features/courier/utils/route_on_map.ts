import { ZuviCoordinatesBounds } from '@/app/features/location/data/models/zuvi_coordinates_bounds'
import type { ZuviPolylineModel } from '@/app/features/location/data/models/zuvi_polyline_model'
import { pinOf, severalStopsPin } from '@/app/features/location/presentation/widgets/map/stop_pins'
import type { ZuviMarkersInfo } from '@/app/features/location/presentation/widgets/map/zuvi_markers_info'
import { MapPositionHelper } from '@/app/features/location/utils/map_position_helper'
import { nameOfStop } from '@/app/features/location/utils/util_step'
import type { RouteMapModel } from '../data/models/route_map_model'

/** The pins of the stops, lettered in the order in which the courier comes to them. */
export const markersOf = (
  stops: readonly RouteMapModel[],
  onTap?: (stop: RouteMapModel) => void,
): readonly ZuviMarkersInfo[] =>
  stops.map((stop, index) => ({
    id: `Point ${index}`,
    assetPath: pinAt(stops, index),
    title: `${nameOfStop(index)}: ${stop.name}`,
    coordinates: stop.position,
    onTap: onTap && (() => onTap(stop)),
  }))

/** Stops at the same place share a pin. */
export function pinAt(stops: readonly RouteMapModel[], index: number): string {
  const places = stops.map(({ position }) => position)
  const isShared = MapPositionHelper.hasMultipleMatchingCoordinates(places, places[index]!)
  return (isShared ? undefined : pinOf(index)) ?? severalStopsPin
}

/** What a map must show for the stops and the way through them. */
export const boundsOf = (
  stops: readonly RouteMapModel[],
  lines: readonly ZuviPolylineModel[] = [],
): ZuviCoordinatesBounds =>
  ZuviCoordinatesBounds.fromPoints([...stops.map(({ position }) => position), ...lines.flatMap(({ points }) => points)])
