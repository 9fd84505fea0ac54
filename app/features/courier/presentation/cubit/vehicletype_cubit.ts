import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { isErrandPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { PriceSubject } from '@/app/utils/calls/price_subject'
import { refusalOf } from '../../data/models/courier_refusal'
import type { FareEstimateModel } from '../../data/models/fare_estimate_model'
import { IVehiclesRepository } from '../../data/repositories/vehicles_repository'
import type { RoutesVehicles } from '../../data/sources/vehicles_remote_source'
import { PolylinesRoutesCubit } from './polylines_routes_cubit'
import { RouteMapCubit } from './route_map_cubit'
import { VehicletypeState } from './vehicletype_state'

/** What the errand costs with each vehicle. */
export class VehicletypeCubit extends Cubit<VehicletypeState> {
  readonly #asked = new PriceSubject()

  constructor(
    private readonly repository: IVehiclesRepository,
    private readonly route: RouteMapCubit,
    private readonly polylines: PolylinesRoutesCubit,
  ) {
    super(new VehicletypeState())
  }

  /** The fare of the vehicle that the customer has chosen. */
  get selected(): FareEstimateModel | undefined {
    return this.state.fareOf(this.route.state.vehicle)
  }

  /** Whether the last fares were asked for this way and account, and lately. Only such a fare can be paid. */
  get isUpToDate(): boolean {
    return this.#asked.isStill(JSON.stringify(this.#errand))
  }

  /** Prices the errand as it is now. What comes late for another one is dropped. */
  async getVehiclesFare(): Promise<void> {
    if (this.route.state.routes.length === 0) return
    const isNewest = this.newest()
    const errand = this.#errand
    this.#asked.ask(JSON.stringify(errand))
    this.emit(new VehicletypeState())
    const { failure, value: fares = [] } = await this.repository.getVehiclesFare(errand)
    if (!isNewest()) return
    const [first] = fares
    if (!first) return this.emit(new VehicletypeState([], failure ? refusalOf(failure) : 'unknown'))
    this.emit(new VehicletypeState(fares))
    // The vehicle that was chosen may not go there.
    if (!this.selected) this.route.chooseVehicle(first.vehicleType)
  }

  /** The errand changes: no fare counts any more. */
  setInitial(): void {
    this.newest()
    this.emit(new VehicletypeState())
  }

  override forgetCustomer(): void {
    this.setInitial()
  }

  get #errand(): RoutesVehicles {
    const { routes, isRoundTrip } = this.route.state
    return {
      type: isErrandPaidByCompany() ? 'corporate' : 'personal',
      isOneway: !isRoundTrip,
      locations: this.polylines.state.orderOf(routes).map(({ position }) => position),
    }
  }
}

injector.registerLazySingleton(
  VehicletypeCubit,
  (get) => new VehicletypeCubit(get(IVehiclesRepository), get(RouteMapCubit), get(PolylinesRoutesCubit)),
)
