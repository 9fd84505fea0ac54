import { textOf } from '@/app/core/model/value'
import type { ZuviLatLng } from './zuvi_lat_lng'

/** What a page on which a point is picked gives back to the page that opened it. */
export class LocationAndAddress {
  constructor(
    readonly location: ZuviLatLng,
    readonly address: string,
    /** For the delivery; they come with a saved address. */
    readonly instructions: string,
    /** Under the pin of the map, by a search, or among the saved or recent addresses. */
    readonly fromAddressType: 'MAP' | 'FIND' | 'FAV' | 'RECENT',
    readonly isCovered: boolean,
  ) {}

  toString(): string {
    const { location, address, fromAddressType, isCovered } = this
    return `LocationAndAddress${textOf({ location, address, fromAddressType, isCovered })}`
  }
}
