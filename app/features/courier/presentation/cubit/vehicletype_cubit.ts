import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { isErrandPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { refusalOf } from '../../data/models/courier_refusal'
import type { FareEstimateModel } from '../../data/models/fare_estimate_model'
import { IVehiclesRepository } from '../../data/repositories/vehicles_repository'
import { PolylinesRoutesCubit } from './polylines_routes_cubit'
import { RouteMapCubit } from './route_map_cubit'
import {
  VehicletypeStateError,
  VehicletypeStateInitial,
  VehicletypeStateLoaded,
  VehicletypeStateLoading,
  type VehicletypeState,
} from './vehicletype_state'

/** What the errand costs with each vehicle. */
export class VehicletypeCubit extends Cubit<VehicletypeState> {
  constructor(
    private readonly repository: IVehiclesRepository,
    private readonly route: RouteMapCubit,
    private readonly polylines: PolylinesRoutesCubit,
  ) {
    super(new VehicletypeStateInitial())
  }

  /** The fare of the vehicle that the customer has chosen. */
  get selected(): FareEstimateModel | undefined {
    if (!(this.state instanceof VehicletypeStateLoaded)) return undefined
    const { vehicle } = this.route.state
    return this.state.fares.find(({ vehicleType }) => vehicleType === vehicle)
  }

  /** Prices the errand as it is now. What comes late for another one is dropped. */
  async getVehiclesFare(): Promise<void> {
    const { routes, isRoundTrip } = this.route.state
    if (routes.length === 0) return
    const isNewest = this.newest()
    this.emit(new VehicletypeStateLoading())
    const { failure, value: fares } = await this.repository.getVehiclesFare({
      type: isErrandPaidByCompany() ? 'corporate' : 'personal',
      isOneway: !isRoundTrip,
      locations: this.polylines.state.orderOf(routes).map(({ position }) => position),
    })
    if (!isNewest()) return
    if (failure) return this.emit(new VehicletypeStateError(refusalOf(failure)))
    const [first] = fares
    // No vehicle goes there.
    if (!first) return this.emit(new VehicletypeStateError('out_of_coverage'))
    this.emit(new VehicletypeStateLoaded(fares))
    // The vehicle that was chosen may not go there.
    if (!this.selected) this.route.chooseVehicle(first.vehicleType)
  }

  /** The errand changes: no fare counts any more. */
  setInitial(): void {
    this.newest()
    this.emit(new VehicletypeStateInitial())
  }

  override forgetCustomer(): void {
    this.setInitial()
  }
}

injector.registerLazySingleton(
  VehicletypeCubit,
  (get) => new VehicletypeCubit(get(IVehiclesRepository), get(RouteMapCubit), get(PolylinesRoutesCubit)),
)
