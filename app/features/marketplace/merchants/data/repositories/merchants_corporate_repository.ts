import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { MerchantCorporateModel } from '../models/merchant_corporate_model'
import { IMerchantsCorporateRemoteSource } from '../sources/merchants_corporate_remote_source'

export abstract class IMerchantsCorporateRepository {
  abstract getCorporateById(corporateId: string): Promise<Result<MerchantCorporateModel>>
}

export class MerchantsCorporateRepository implements IMerchantsCorporateRepository {
  constructor(private readonly remoteSource: IMerchantsCorporateRemoteSource) {}

  getCorporateById(corporateId: string): Promise<Result<MerchantCorporateModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getCorporateById(corporateId))
  }
}

injector.registerLazySingleton(
  IMerchantsCorporateRepository,
  (get) => new MerchantsCorporateRepository(get(IMerchantsCorporateRemoteSource)),
)
