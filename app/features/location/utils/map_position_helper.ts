import type { ZuviLatLng } from '../data/models/zuvi_lat_lng'
import { nameOfStop } from './util_step'

/** What maps need to know of the stops of a way, some of which may share a place. */
export const MapPositionHelper = {
  /** Which stops are at this place. */
  getListOfMatchinCoordinatesIndex(positions: readonly ZuviLatLng[], position: ZuviLatLng): readonly number[] {
    return positions.flatMap((other, index) => (other.equals(position) ? [index] : []))
  },

  hasMultipleMatchingCoordinates(positions: readonly ZuviLatLng[], position: ZuviLatLng): boolean {
    return MapPositionHelper.getListOfMatchinCoordinatesIndex(positions, position).length > 1
  },

  /** "Punto A,Punto B, y Punto D." */
  getPositionOccurrences(positions: readonly ZuviLatLng[], position: ZuviLatLng): string {
    const names = MapPositionHelper.getListOfMatchinCoordinatesIndex(positions, position).map(nameOfStop)
    const last = names.pop()
    return [...names.map((name) => `${name},`), ` y ${last}.`].join('')
  },

  /** The stop after the last finished one. */
  calculateNextRoutePosition: (finished: readonly boolean[]): number => finished.lastIndexOf(true) + 1,
}
