import { translate } from '@/app/core/localization/translate'
import { Value } from '@/app/core/model/value'
import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import type { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { SearchHomePaginationModel } from './search_home_pagination_model'

/** What a search has found in one business type, and the categories that it can be narrowed down to. */
export class BusinessTypeSearchGenericModel<Entry> extends Value {
  readonly pagination = new SearchHomePaginationModel<Entry>()

  constructor(
    readonly businessType: BusinessTypeModel,
    readonly categories: readonly CategoryModel[],
  ) {
    super()
  }
}

export type BusinessTypeSearchModel = BusinessTypeSearchGenericModel<MerchantModel>
export type BusinessTypeItemsSearchModel = BusinessTypeSearchGenericModel<MerchantItemModel>

/** Stands before the others and holds the results of them all. */
export const allBusinessTypes = new BusinessTypeModel({
  id: '',
  name: translate('all_categories'),
  enabled: false,
  selected: false,
})
