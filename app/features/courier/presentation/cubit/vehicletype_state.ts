import type { CourierRefusal } from '../../data/models/courier_refusal'
import type { FareEstimateModel, VehicleType } from '../../data/models/fare_estimate_model'

/** What the errand costs with each vehicle, or why nobody knows. Until there is one of them, it is asked for. */
export class VehicletypeState {
  constructor(
    readonly fares: readonly FareEstimateModel[] = [],
    readonly refusal?: CourierRefusal,
  ) {}

  fareOf(vehicle: VehicleType): FareEstimateModel | undefined {
    return this.fares.find(({ vehicleType }) => vehicleType === vehicle)
  }
}
