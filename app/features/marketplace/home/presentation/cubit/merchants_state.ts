import { record } from '@/app/core/model/value'
import type { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import type { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import type { FilterModel } from '@/app/features/marketplace/merchants/data/models/filter_model'
import type { MerchantPages } from '@/app/features/marketplace/shared/utils/merchant_pages'

interface Fields extends MerchantPages {
  status: 'initial' | 'loading' | 'loaded' | 'failed'
  filters: FilterModel
  /** What the list shows: all merchants of a business type, or those of one of its categories. */
  businessTypeOrCategory?: BusinessTypeModel | CategoryModel
  /** A category chip has begun the list anew, so the chips keep their look. */
  fromCategoryList: boolean
}

export class MerchantsState extends record<Fields>() {
  /** There is a list to see, be it empty. It stays while its next page comes. */
  get hasList(): boolean {
    return this.status === 'loaded' || this.merchants.length > 0
  }
}
