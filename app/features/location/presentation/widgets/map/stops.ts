import { record } from '@/app/core/model/value'
import type { ZuviLatLng } from '../../../data/models/zuvi_lat_lng'
import { MapPositionHelper } from '../../../utils/map_position_helper'
import { nameOfStop } from '../../../utils/util_step'
import { pinOf, severalStopsPin } from './stop_pins'
import type { ZuviMarkersInfo } from './zuvi_markers_info'

/** A place to which a courier goes, or has been. */
export class Stop extends record<{ place: ZuviLatLng; isDone: boolean }>() {}

/** Where the courier is going. */
export function nextStop(stops: readonly Stop[]): Stop | undefined {
  const next = MapPositionHelper.calculateNextRoutePosition(stops.map(({ isDone }) => isDone))
  const index = Math.min(next, stops.length - 1)
  return stops[index === 7 ? 0 : index]
}

/** Beyond the seventh stop there are no pins. */
export function markersOfStops(stops: readonly Stop[]): readonly ZuviMarkersInfo[] {
  return stops.flatMap(({ place }, index) => {
    const assetPath = pinAt(stops, index)
    if (!assetPath) return []
    const places = stops.map((stop) => stop.place)
    const title = MapPositionHelper.hasMultipleMatchingCoordinates(places, place)
      ? MapPositionHelper.getPositionOccurrences(places, place)
      : nameOfStop(index)
    return [{ id: `Point ${index}`, assetPath, title, coordinates: place }]
  })
}

function pinAt(stops: readonly Stop[], index: number): string | undefined {
  const isDone = (at: number) => stops[at]?.isDone ?? false
  const places = stops.map(({ place }) => place)
  const sharing = MapPositionHelper.getListOfMatchinCoordinatesIndex(places, places[index]!)
  const [first, last] = [sharing[0]!, sharing.at(-1)!]
  if (first === last) return pinOf(index, isDone(index))
  if (sharing.every(isDone)) return pinOf(last, true)
  const isBetween = isDone(index - 1) && !isDone(last)
  return isBetween || !sharing.some(isDone) ? severalStopsPin : pinOf(first, true)
}
