import type { GeoCodeResponse } from '../../data/models/geo_code_response'

export class ReverseGeoCodeStateInitial {}
export class ReverseGeoCodeStateLoading {}
export class ReverseGeoCodeStateLoaded {
  constructor(readonly response: GeoCodeResponse) {}
}
/** Google knows no address there. */
export class ReverseGeoCodeStateErrorEmpty {}
export class ReverseGeoCodeStateError {}

export type ReverseGeoCodeState =
  | ReverseGeoCodeStateInitial
  | ReverseGeoCodeStateLoading
  | ReverseGeoCodeStateLoaded
  | ReverseGeoCodeStateErrorEmpty
  | ReverseGeoCodeStateError
