import { record } from '@/app/core/model/value'
import { FilterModel } from '@/app/features/marketplace/merchants/data/models/filter_model'

export class MerchantFilterManagerState extends record<{
  /** What is in force, by the ids of the business types. Those without an entry are not narrowed. */
  activeFilters: ReadonlyMap<string, FilterModel>
  /** What the filter sheet shows. */
  cacheFilters: FilterModel
}>() {
  static initial(): MerchantFilterManagerState {
    return new MerchantFilterManagerState({ activeFilters: new Map(), cacheFilters: new FilterModel() })
  }
}
