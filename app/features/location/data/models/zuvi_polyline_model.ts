import type { ZuviLatLng } from './zuvi_lat_lng'

/** A line on the map. */
export interface ZuviPolylineModel {
  readonly id: string
  readonly color: string
  readonly points: readonly ZuviLatLng[]
}
