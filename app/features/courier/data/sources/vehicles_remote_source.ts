import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { readableOf } from '@/app/core/model/readers'
import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { FareEstimateModel } from '../models/fare_estimate_model'

/** What an errand is priced by. */
export interface RoutesVehicles {
  type: 'personal' | 'corporate'
  isOneway: boolean
  /** The stops, in their order. */
  locations: readonly ZuviLatLng[]
}

export abstract class IVehiclesRemoteSource {
  abstract getVehiclesFare(request: RoutesVehicles): Promise<readonly FareEstimateModel[]>
}

export class VehiclesRemoteSource implements IVehiclesRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getVehiclesFare({ type, isOneway, locations }: RoutesVehicles): Promise<readonly FareEstimateModel[]> {
    const body = { type, is_oneway: isOneway, locations: locations.map((place) => place.toJSON()) }
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ method: 'POST', url: AppEndpoints.courierFare, body })
      return readableOf(FareEstimateModel)(data)
    }, 'GET_VEHICLES_FARE')
  }
}

injector.registerLazySingleton(IVehiclesRemoteSource, (get) => new VehiclesRemoteSource(get(HttpClient)))
