import { injector } from '@/app/core/DI/service_locator'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import type { BusinessTypeSearchModel } from '../../data/models/business_type_search_model'
import type { MerchantPaginationModel, PageRequest } from '../../data/models/search_home_pagination_model'
import { ISearchHomeRepository } from '../../data/repositories/search_home_repository'
import { GroupedSearchCubit } from './grouped_search_cubit'

/** The merchants that a search has found, and what was searched for before. */
export class SearchCubit extends GroupedSearchCubit<MerchantModel> {
  constructor(private readonly repository: ISearchHomeRepository) {
    super()
  }

  override setBusinessTypeId(id: string | undefined): void {
    super.setBusinessTypeId(id)
    void this.#getRecentQueries()
  }

  /** The customer is about to search for something else, so what was found makes room. */
  changeShowRecents(): void {
    this.newest()
    this.change({ status: 'initial' })
  }

  protected async findGroups(text: string): Promise<Result<readonly BusinessTypeSearchModel[]>> {
    const result = await this.repository.searchMerchants(this.businessTypeId, text)
    await this.#getRecentQueries()
    return result
  }

  protected findPage(...request: PageRequest): Promise<Result<MerchantPaginationModel>> {
    return this.repository.searchMerchantsFromCategoryOrBusinessType(...request)
  }

  async #getRecentQueries(): Promise<void> {
    const { value: recentQueries } = await this.repository.getRecentQueries(this.businessTypeId)
    if (recentQueries) this.change({ recentQueries })
  }
}

injector.registerFactory(SearchCubit, (get) => new SearchCubit(get(ISearchHomeRepository)))
