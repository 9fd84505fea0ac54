import { injector } from '@/app/core/DI/service_locator'
import { LocalStorageException } from '@/app/core/error/exceptions'
import { AppLogger } from '@/app/core/logger/zuvi_logger'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { BusinessTypeItemsSearchModel, BusinessTypeSearchModel } from '../models/business_type_search_model'
import type { ItemPaginationModel, MerchantPaginationModel, PageRequest } from '../models/search_home_pagination_model'
import { ISearchHomeLocalSource } from '../sources/search_home_local_source'
import { ISearchHomeRemoteSource } from '../sources/search_home_remote_source'

export abstract class ISearchHomeRepository {
  /** Remembers the text, whatever the search finds. */
  abstract searchMerchants(
    businessTypeId: string | undefined,
    text: string,
  ): Promise<Result<readonly BusinessTypeSearchModel[]>>
  abstract searchMerchantsFromCategoryOrBusinessType(...request: PageRequest): Promise<Result<MerchantPaginationModel>>
  abstract searchItems(
    businessTypeId: string | undefined,
    text: string,
  ): Promise<Result<readonly BusinessTypeItemsSearchModel[]>>
  abstract searchItemsFromCategoryOrBusinessType(...request: PageRequest): Promise<Result<ItemPaginationModel>>
  /** The latest first. */
  abstract getRecentQueries(businessTypeId: string | undefined): Promise<Result<readonly string[]>>
}

export class SearchHomeRepositoryImpl implements ISearchHomeRepository {
  constructor(
    private readonly remoteSource: ISearchHomeRemoteSource,
    private readonly localSource: ISearchHomeLocalSource,
  ) {}

  async searchMerchants(
    businessTypeId: string | undefined,
    text: string,
  ): Promise<Result<readonly BusinessTypeSearchModel[]>> {
    await this.localSource
      .insertQuery(businessTypeId, text)
      .catch((error: unknown) => AppLogger.error('A search could not be remembered', error))
    return repositoryGenericFunction(() => this.remoteSource.searchMerchants(businessTypeId, text))
  }

  searchMerchantsFromCategoryOrBusinessType(...request: PageRequest): Promise<Result<MerchantPaginationModel>> {
    return repositoryGenericFunction(() => this.remoteSource.searchMerchantsFromCategoryOrBusinessType(...request))
  }

  searchItems(
    businessTypeId: string | undefined,
    text: string,
  ): Promise<Result<readonly BusinessTypeItemsSearchModel[]>> {
    return repositoryGenericFunction(() => this.remoteSource.searchItems(businessTypeId, text))
  }

  searchItemsFromCategoryOrBusinessType(...request: PageRequest): Promise<Result<ItemPaginationModel>> {
    return repositoryGenericFunction(() => this.remoteSource.searchItemsFromCategoryOrBusinessType(...request))
  }

  getRecentQueries(businessTypeId: string | undefined): Promise<Result<readonly string[]>> {
    return repositoryGenericFunction(() =>
      this.localSource.getQueries(businessTypeId).catch(() => {
        throw new LocalStorageException()
      }),
    )
  }
}

injector.registerLazySingleton(
  ISearchHomeRepository,
  (get) => new SearchHomeRepositoryImpl(get(ISearchHomeRemoteSource), get(ISearchHomeLocalSource)),
)
