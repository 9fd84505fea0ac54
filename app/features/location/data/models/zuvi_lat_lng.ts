import { model } from '@/app/core/model/model'
import { numeric, withDefault } from '@/app/core/model/readers'

/** A point on the map, in degrees. */
export class ZuviLatLng extends model({
  latitude: ['latitude', withDefault(numeric, 0)],
  longitude: ['longitude', withDefault(numeric, 0)],
}) {}

/** Panama City, where no position is known. */
export const defaultPosition = new ZuviLatLng({ latitude: 8.9524, longitude: -79.5354 })
