import type { MerchantPairCategoryItems } from '@/app/features/marketplace/merchant_item/data/models/merchant_pair_category_items'

export class MerchantPairCategoryItemsStateInitial {}
export class MerchantPairCategoryItemsStateLoading {}
export class MerchantPairCategoryItemsStateError {}
export class MerchantPairCategoryItemsStateLoaded {
  constructor(readonly listCategory: readonly MerchantPairCategoryItems[]) {}
}

export type MerchantPairCategoryItemsState =
  | MerchantPairCategoryItemsStateInitial
  | MerchantPairCategoryItemsStateLoading
  | MerchantPairCategoryItemsStateError
  | MerchantPairCategoryItemsStateLoaded
