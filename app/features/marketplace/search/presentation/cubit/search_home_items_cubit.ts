import { injector } from '@/app/core/DI/service_locator'
import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import type { BusinessTypeItemsSearchModel } from '../../data/models/business_type_search_model'
import type { ItemPaginationModel, PageRequest } from '../../data/models/search_home_pagination_model'
import { ISearchHomeRepository } from '../../data/repositories/search_home_repository'
import { GroupedSearchCubit } from './grouped_search_cubit'

/** The items that a search has found. */
export class SearchHomeItemsCubit extends GroupedSearchCubit<MerchantItemModel> {
  constructor(private readonly repository: ISearchHomeRepository) {
    super()
  }

  protected findGroups(text: string): Promise<Result<readonly BusinessTypeItemsSearchModel[]>> {
    return this.repository.searchItems(this.businessTypeId, text)
  }

  protected findPage(...request: PageRequest): Promise<Result<ItemPaginationModel>> {
    return this.repository.searchItemsFromCategoryOrBusinessType(...request)
  }
}

injector.registerFactory(SearchHomeItemsCubit, (get) => new SearchHomeItemsCubit(get(ISearchHomeRepository)))
