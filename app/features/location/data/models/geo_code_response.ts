import { model } from '@/app/core/model/model'
import { listOf, optional, text } from '@/app/core/model/readers'

/** A part of an address, such as its street or its district. */
export class GeoCodeAddressComponent extends model({
  longName: ['long_name', optional(text)],
  types: ['types', optional(listOf(text))],
}) {}

export class GeoCodeResult extends model({
  addressComponents: ['address_components', optional(listOf(GeoCodeAddressComponent))],
  formattedAddress: ['formatted_address', optional(text)],
  types: ['types', optional(listOf(text))],
}) {}

/** The addresses of a point. */
export class GeoCodeResponse extends model({
  results: ['results', optional(listOf(GeoCodeResult))],
  /** "OK", or why there is none. */
  status: ['status', optional(text)],
}) {}
