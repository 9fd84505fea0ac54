import { model } from '@/app/core/model/model'
import { readableOf, number, optional, text } from '@/app/core/model/readers'
import { ZuviLatLng } from './zuvi_lat_lng'

export class LocationSearchResultLocation extends model({
  lat: ['lat', optional(number)],
  lng: ['lng', optional(number)],
}) {}

export class LocationSearchResultGeometry extends model({
  location: ['location', optional(LocationSearchResultLocation)],
}) {}

/** A place that was searched for. */
export class LocationSearchResult extends model({
  geometry: ['geometry', optional(LocationSearchResultGeometry)],
  name: ['name', optional(text)],
  /** Its street and district, without the city. */
  vicinity: ['vicinity', optional(text)],
  formattedAddress: ['formatted_address', optional(text)],
}) {
  get position(): ZuviLatLng | undefined {
    const { lat, lng } = this.geometry?.location ?? {}
    return lat === undefined || lng === undefined ? undefined : new ZuviLatLng({ latitude: lat, longitude: lng })
  }
}

export class SearchPlaceResponse extends model({
  results: ['results', optional(readableOf(LocationSearchResult))],
}) {}
