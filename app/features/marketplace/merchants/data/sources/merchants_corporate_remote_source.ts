import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { MerchantCorporateModel } from '../models/merchant_corporate_model'

export abstract class IMerchantsCorporateRemoteSource {
  abstract getCorporateById(corporateId: string): Promise<MerchantCorporateModel>
}

export class MerchantsCorporateRemoteSource implements IMerchantsCorporateRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getCorporateById(corporateId: string): Promise<MerchantCorporateModel> {
    return serviceGenericFunction(async () => {
      const url = `${AppEndpoints.getCorporateId}/${encodeURIComponent(corporateId)}`
      const { data } = await this.httpClient.send({ url })
      return MerchantCorporateModel.fromJson(data)
    }, 'GET_CORPORATE_BY_ID')
  }
}

injector.registerLazySingleton(
  IMerchantsCorporateRemoteSource,
  (get) => new MerchantsCorporateRemoteSource(get(HttpClient)),
)
