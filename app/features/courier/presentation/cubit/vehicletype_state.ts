import type { CourierRefusal } from '../../data/models/courier_refusal'
import type { FareEstimateModel } from '../../data/models/fare_estimate_model'

export class VehicletypeStateInitial {}
export class VehicletypeStateLoading {}
export class VehicletypeStateLoaded {
  constructor(
    /** One at least. */
    readonly fares: readonly FareEstimateModel[],
  ) {}
}
export class VehicletypeStateError {
  constructor(readonly refusal: CourierRefusal) {}
}

export type VehicletypeState =
  | VehicletypeStateInitial
  | VehicletypeStateLoading
  | VehicletypeStateLoaded
  | VehicletypeStateError
