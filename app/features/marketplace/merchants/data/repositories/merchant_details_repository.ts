import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { MerchantModel } from '../models/merchant_model'
import type { MerchantPairCategoryItems } from '../models/merchant_pair_category_items'
import { IMerchantDetailsRemoteSource } from '../sources/merchant_details_remote_source'

export abstract class IMerchantDetailsRepository {
  abstract getMerchantById(id: string): Promise<Result<MerchantModel>>
  /** The merchant, or a `MerchantEmptyFailure` when it does not deliver to the customer. */
  abstract getMerchantByIdQuery(id: string): Promise<Result<MerchantModel>>
  /** The catalogue of the merchant with that id, from the backend that the given merchant belongs to. */
  abstract getMerchantPairCategoryItems(
    merchant: MerchantModel,
    merchantId: string,
  ): Promise<Result<readonly MerchantPairCategoryItems[]>>
}

export class MerchantDetailsRepositoryImpl implements IMerchantDetailsRepository {
  constructor(private readonly remoteSource: IMerchantDetailsRemoteSource) {}

  getMerchantById(id: string): Promise<Result<MerchantModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getMerchantsById(id))
  }

  getMerchantByIdQuery(id: string): Promise<Result<MerchantModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getMerchantsByIdQuery(id))
  }

  getMerchantPairCategoryItems(
    merchant: MerchantModel,
    merchantId: string,
  ): Promise<Result<readonly MerchantPairCategoryItems[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getMerchantPaitCategoryItems(merchant, merchantId))
  }
}

injector.registerLazySingleton(
  IMerchantDetailsRepository,
  (get) => new MerchantDetailsRepositoryImpl(get(IMerchantDetailsRemoteSource)),
)
