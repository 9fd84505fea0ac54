import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { model } from '@/app/core/model/model'
import { number, optional } from '@/app/core/model/readers'
import { sumOf } from '@/app/utils/text/money'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { UtilApiVersion, type EnumApisVersion } from '@/app/utils/calls/util_api_version'

class DebtResponse extends model({
  userDebt: ['user_debt', optional(number)],
  debt: ['debt', optional(number)],
}) {}

export abstract class IDebtRemoteSource {
  /** What the customer owes to one generation of the backend. */
  abstract getDebt(version: EnumApisVersion): Promise<number>
}

export class DebtRemoteSource implements IDebtRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getDebt(version: EnumApisVersion): Promise<number> {
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ url: UtilApiVersion.endpoints[version].getZuviDebtUrl })
      const { debt, userDebt } = DebtResponse.fromJson(data)
      return sumOf([debt ?? userDebt ?? 0])
    }, 'GET_DEBT')
  }
}

injector.registerLazySingleton(IDebtRemoteSource, (get) => new DebtRemoteSource(get(HttpClient)))
