import type { ZuviLatLng } from '../../data/models/zuvi_lat_lng'

/** Nothing to show, or a new value follows at once. */
export class LocationManagerStateInitial {}
/** The position is read anew after an error. */
export class LocationManagerStateLoading {}
/** No position could be read. */
export class LocationManagerStateError {}

/** The place to deliver to is known. */
export class LocationManagerStateLocation {
  constructor(
    readonly location: ZuviLatLng,
    /** Absent while it is being looked up, and empty as long as none is found. */
    readonly address: string | undefined,
    /** The name of the saved address that lies there, if any. */
    readonly homeAddress = '',
    /** Whether the checkout must ask for a new fare. */
    readonly shouldGetFare = true,
  ) {}
}

/** Where a map begins. Nothing is delivered there yet. */
export class LocationManagerStateLocationForMap {
  constructor(
    readonly location: ZuviLatLng,
    readonly address: string,
    readonly homeAddress = '',
  ) {}
}

export type LocationManagerState =
  | LocationManagerStateInitial
  | LocationManagerStateLoading
  | LocationManagerStateError
  | LocationManagerStateLocation
  | LocationManagerStateLocationForMap
