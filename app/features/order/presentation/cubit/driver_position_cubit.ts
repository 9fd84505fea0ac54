import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { IDriverPositionRepository } from '../../data/repositories/driver_position_repository'

/** Where the courier of one order was last seen. Each map has its own. */
export class DriverPositionCubit extends Cubit<ZuviLatLng | undefined> {
  #isAsking = false

  constructor(private readonly repository: IDriverPositionRepository) {
    super(undefined)
  }

  /** While an answer is awaited, none other is asked for. */
  async getDriverPosition(fleetId: string): Promise<void> {
    if (this.#isAsking) return
    this.#isAsking = true
    const { value } = await this.repository.getDriverPosition(fleetId)
    this.#isAsking = false
    if (value) this.emit(value)
  }
}

injector.registerFactory(DriverPositionCubit, (get) => new DriverPositionCubit(get(IDriverPositionRepository)))
