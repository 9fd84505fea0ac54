import type { ZuviLatLng } from '../../data/models/zuvi_lat_lng'

/** A point and what is known about it. It is only ever replaced as a whole, so that nothing belongs to another point. */
export interface HeldPlace {
  readonly location?: ZuviLatLng
  /** Absent while it is being looked up, and empty when none was found. */
  readonly address?: string
  /** The name of the saved address that lies there. */
  readonly homeAddress?: string
  /** For the delivery. */
  readonly additionalInstructions?: string
}

export interface LocationManagerState {
  readonly status:
    | 'initial'
    /** The position is read anew after an error. */
    | 'loading'
    /** No position could be read. */
    | 'failed'
    /** There is another point, whose address is being looked up. */
    | 'found'
    /** All is known of the place that can be. */
    | 'located'
  readonly place: HeldPlace
  /** Whether the checkout must ask for a new fare. */
  readonly shouldGetFare?: boolean
}
