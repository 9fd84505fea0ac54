import { record } from '@/app/core/model/value'
import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import type {
  MerchantPairCategoryItems,
  MerchatSubCategory,
} from '@/app/features/marketplace/merchant_item/data/models/merchant_pair_category_items'

/** There is nothing to look for yet. */
export class MerchantDetailSearchStateInitial {}
export class MerchantDetailSearchStateLoading {}
export class MerchantDetailSearchStateNoItems {
  constructor(readonly query: string) {}
}
/** What was found, and what of it the customer has picked to narrow the search. */
export class MerchantDetailSearchStateNoResult extends record<{
  query: string
  products: readonly MerchantItemModel[]
  categories: readonly MerchantPairCategoryItems[]
  subCategories: readonly MerchatSubCategory[]
  selectedCategories: readonly MerchantPairCategoryItems[]
  selectedSubCategories: readonly MerchatSubCategory[]
}>() {}

export type MerchantDetailSearchState =
  | MerchantDetailSearchStateInitial
  | MerchantDetailSearchStateLoading
  | MerchantDetailSearchStateNoItems
  | MerchantDetailSearchStateNoResult
