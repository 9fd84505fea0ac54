import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { model } from '@/app/core/model/model'
import { listOf, withDefault } from '@/app/core/model/readers'
import { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'

export abstract class IDriverPositionRemote {
  /** Nothing when the courier has not told where he is. */
  abstract getDriverPosition(fleetId: string): Promise<ZuviLatLng | undefined>
}

class Positions extends model({ data: ['data', withDefault(listOf(ZuviLatLng), [])] }) {}

export class DriverPositionRemote implements IDriverPositionRemote {
  constructor(private readonly client: HttpClient) {}

  getDriverPosition(fleetId: string): Promise<ZuviLatLng | undefined> {
    return serviceGenericFunction(async () => {
      const url = `${AppEndpoints.getDriverPosition}/${encodeURIComponent(fleetId)}`
      const { status, data } = await this.client.send({ url })
      const [position] = status === 200 ? Positions.fromJson(data).data : []
      const isKnown = position && (position.latitude !== 0 || position.longitude !== 0)
      return isKnown ? position : undefined
    }, 'GET_DRIVER_POSITION_REMOTE')
  }
}

injector.registerLazySingleton(IDriverPositionRemote, (get) => new DriverPositionRemote(get(HttpClient)))
