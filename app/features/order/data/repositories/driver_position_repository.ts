import { injector } from '@/app/core/DI/service_locator'
import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import { IDriverPositionRemote } from '../sources/driver_position_remote'

export abstract class IDriverPositionRepository {
  abstract getDriverPosition(fleetId: string): Promise<Result<ZuviLatLng | undefined>>
}

export class DriverPositionRepositoryImpl implements IDriverPositionRepository {
  constructor(private readonly remote: IDriverPositionRemote) {}

  getDriverPosition(fleetId: string): Promise<Result<ZuviLatLng | undefined>> {
    return repositoryGenericFunction(() => this.remote.getDriverPosition(fleetId))
  }
}

injector.registerLazySingleton(
  IDriverPositionRepository,
  (get) => new DriverPositionRepositoryImpl(get(IDriverPositionRemote)),
)
