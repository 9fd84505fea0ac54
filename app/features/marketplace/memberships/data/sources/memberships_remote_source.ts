import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { MembershipsListModel } from '../models/memberships_list_model'

export abstract class IMembershipsRemoteSource {
  abstract getMerchantsIdsWithMembership(): Promise<MembershipsListModel>
}

export class MembershipsRemoteSource implements IMembershipsRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getMerchantsIdsWithMembership(): Promise<MembershipsListModel> {
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ url: AppEndpoints.getMerchantsWithMemberships })
      return MembershipsListModel.fromJson(data)
    }, 'GET_MERCHANTS_IDS_WITH_MEMBERSHIPS')
  }
}

injector.registerLazySingleton(IMembershipsRemoteSource, (get) => new MembershipsRemoteSource(get(HttpClient)))
