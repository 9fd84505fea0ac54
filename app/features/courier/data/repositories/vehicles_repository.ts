import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { FareEstimateModel } from '../models/fare_estimate_model'
import { IVehiclesRemoteSource, type RoutesVehicles } from '../sources/vehicles_remote_source'

export abstract class IVehiclesRepository {
  abstract getVehiclesFare(request: RoutesVehicles): Promise<Result<readonly FareEstimateModel[]>>
}

export class VehiclesRepositoryImpl implements IVehiclesRepository {
  constructor(private readonly remoteSource: IVehiclesRemoteSource) {}

  getVehiclesFare(request: RoutesVehicles): Promise<Result<readonly FareEstimateModel[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getVehiclesFare(request))
  }
}

injector.registerLazySingleton(IVehiclesRepository, (get) => new VehiclesRepositoryImpl(get(IVehiclesRemoteSource)))
