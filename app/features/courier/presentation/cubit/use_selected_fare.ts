import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import type { FareEstimateModel } from '../../data/models/fare_estimate_model'
import { RouteMapCubit } from './route_map_cubit'
import { VehicletypeCubit } from './vehicletype_cubit'

/** The fare of the vehicle that the customer has chosen. */
export function useSelectedFare(): FareEstimateModel | undefined {
  const vehicle = useCubitState(RouteMapCubit, (state) => state.vehicle)
  return useCubitState(VehicletypeCubit, (state) => state.fareOf(vehicle))
}
