import type { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import type { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import type { FilterModel } from '@/app/features/marketplace/merchants/data/models/filter_model'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'

class MerchantsStateWithList {
  constructor(
    readonly merchants: readonly MerchantModel[],
    readonly hasReachedMax: boolean,
    readonly filters: FilterModel,
    readonly businessTypeOrCategory: BusinessTypeModel | CategoryModel,
  ) {}
}

export class MerchantsStateInitial {}
export class MerchantsStateLoading {
  /** Started by a category chip, so the chips keep their look. */
  constructor(readonly fromCategoryList: boolean) {}
}
export class MerchantsStateLoaded extends MerchantsStateWithList {}
/** The list stays while its next page comes. */
export class MerchantsStateLoadingPagination extends MerchantsStateWithList {}
export class MerchantsStateError {}

export type MerchantsState =
  | MerchantsStateInitial
  | MerchantsStateLoading
  | MerchantsStateLoaded
  | MerchantsStateLoadingPagination
  | MerchantsStateError
