import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { BusinessTypeModel } from '../models/business_type_model'
import type { CategoryModel } from '../models/category_model'
import type { FeatureModel } from '../models/feature_model'
import type { FilterModel } from '../models/filter_model'
import type { MerchantListModel } from '../models/merchant_list_model'
import type { MerchantModel } from '../models/merchant_model'
import { IMerchantsRemoteSource } from '../sources/merchants_remote_source'

/** Lists of the merchants that deliver to the customer. Pages count from 1. */
export abstract class IMerchantsRepository {
  abstract getMerchantsByBusinessTypeAndPage(
    businessType: BusinessTypeModel,
    filter: FilterModel,
    page: number,
  ): Promise<Result<MerchantListModel>>
  abstract getMerchantsByCategoryAndPage(
    category: CategoryModel,
    filter: FilterModel,
    page: number,
  ): Promise<Result<MerchantListModel>>
  abstract getMerchantsPromotionsByPage(page: number): Promise<Result<MerchantListModel>>
  abstract getMerchantsByIds(ids: readonly string[]): Promise<Result<MerchantListModel>>
  abstract getMerchantByCorporateId(corporateId: string): Promise<Result<readonly MerchantModel[]>>
  /** Each merchant carries its own form of the corporate's item. */
  abstract getMerchantAndItemsByCorporateId(
    corporateId: string,
    parentItemId: string,
  ): Promise<Result<readonly MerchantModel[]>>
  abstract getFeatureMerchants(): Promise<Result<readonly FeatureModel[]>>
}

export class MerchantsRepository implements IMerchantsRepository {
  constructor(private readonly remoteSource: IMerchantsRemoteSource) {}

  getMerchantsByBusinessTypeAndPage(
    businessType: BusinessTypeModel,
    filter: FilterModel,
    page: number,
  ): Promise<Result<MerchantListModel>> {
    return repositoryGenericFunction(() =>
      this.remoteSource.getMerchantsByBusinessTypeAndPage(businessType, filter, page),
    )
  }

  getMerchantsByCategoryAndPage(
    category: CategoryModel,
    filter: FilterModel,
    page: number,
  ): Promise<Result<MerchantListModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getMerchantsByCategoryAndPage(category, filter, page))
  }

  getMerchantsPromotionsByPage(page: number): Promise<Result<MerchantListModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getMerchantsPromotionsByPage(page))
  }

  getMerchantsByIds(ids: readonly string[]): Promise<Result<MerchantListModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getMerchantsByIds(ids))
  }

  getMerchantByCorporateId(corporateId: string): Promise<Result<readonly MerchantModel[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getMerchantsByCorporateId(corporateId))
  }

  getMerchantAndItemsByCorporateId(
    corporateId: string,
    parentItemId: string,
  ): Promise<Result<readonly MerchantModel[]>> {
    return repositoryGenericFunction(() =>
      this.remoteSource.getMerchantAndItemsByCorporateId(corporateId, parentItemId),
    )
  }

  getFeatureMerchants(): Promise<Result<readonly FeatureModel[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getFeatureMerchants())
  }
}

injector.registerLazySingleton(IMerchantsRepository, (get) => new MerchantsRepository(get(IMerchantsRemoteSource)))
