import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { shareRunning } from '@/app/utils/calls/share_running'
import { IDriverPositionRepository } from '../../data/repositories/driver_position_repository'

interface SeenCourier {
  readonly fleetId: string
  readonly place: ZuviLatLng
}

/** Where the courier of one order was last seen. Each map has its own. */
export class DriverPositionCubit extends Cubit<SeenCourier | undefined> {
  constructor(private readonly repository: IDriverPositionRepository) {
    super(undefined)
  }

  readonly getDriverPosition = shareRunning(async (fleetId: string): Promise<void> => {
    const { value: place } = await this.repository.getDriverPosition(fleetId)
    if (place) this.emit({ fleetId, place })
  })
}

injector.registerFactory(DriverPositionCubit, (get) => new DriverPositionCubit(get(IDriverPositionRepository)))
