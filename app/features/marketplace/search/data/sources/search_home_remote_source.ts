import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { AppLogger } from '@/app/core/logger/zuvi_logger'
import { anything, listOf, readableOf, type Readable } from '@/app/core/model/readers'
import { textOf } from '@/app/core/model/value'
import { deliveryPosition } from '@/app/core/preferences/delivery_position'
import { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { RecordPage } from '@/app/features/marketplace/merchants/data/models/record_page'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { orderBy } from '@/app/utils/lists/order_by'
import { SearchHomeSearchTypes } from '../../enums/search_home_search_types'
import { utilSearchHomeOrderOfBusinessType } from '../../utils/util_search_home_order_of_business_type'
import {
  allBusinessTypes,
  BusinessTypeSearchGenericModel,
  type BusinessTypeItemsSearchModel,
  type BusinessTypeSearchModel,
} from '../models/business_type_search_model'
import {
  SearchHomePaginationModel,
  type ItemPaginationModel,
  type MerchantPaginationModel,
  type PageRequest,
} from '../models/search_home_pagination_model'
import { SearchModel } from '../models/search_model'

/**
 * Finds merchants and items near the customer by a text. Without a business type, in all of them. The first group comes
 * with its first page; the pages of the others are asked for by the id of their business type or category.
 */
export abstract class ISearchHomeRemoteSource {
  abstract searchMerchants(
    businessTypeId: string | undefined,
    text: string,
  ): Promise<readonly BusinessTypeSearchModel[]>
  abstract searchMerchantsFromCategoryOrBusinessType(...request: PageRequest): Promise<MerchantPaginationModel>
  abstract searchItems(
    businessTypeId: string | undefined,
    text: string,
  ): Promise<readonly BusinessTypeItemsSearchModel[]>
  abstract searchItemsFromCategoryOrBusinessType(...request: PageRequest): Promise<ItemPaginationModel>
}

const pageSize = 10

/** Both searches speak alike, but the one for items wraps its answers in a list. */
interface Search<Entry> {
  groupsUrl: string
  pagesUrl: string
  /** What the category is called in a request for a page. */
  categoryKey: string
  entry: Readable<Entry>
  bodyOf: (answer: unknown) => unknown
}

const forMerchants: Search<MerchantModel> = {
  groupsUrl: AppEndpoints.searchBusinessTypesAndGroups,
  pagesUrl: AppEndpoints.searchMerchants,
  categoryKey: 'category',
  entry: MerchantModel,
  bodyOf: (answer) => answer,
}
const forItems: Search<MerchantItemModel> = {
  groupsUrl: AppEndpoints.searchItemsBusinessTypesAndGroups,
  pagesUrl: AppEndpoints.searchItems,
  categoryKey: 'business_category',
  entry: MerchantItemModel,
  bodyOf: (answer) => listOf(anything)(answer)[0],
}

export class SearchHomeRemoteSource implements ISearchHomeRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  searchMerchants(businessTypeId: string | undefined, text: string): Promise<readonly BusinessTypeSearchModel[]> {
    return serviceGenericFunction(() => this.#getGroups(forMerchants, businessTypeId, text), 'SEARCH_MERCHANTS')
  }

  searchMerchantsFromCategoryOrBusinessType(...request: PageRequest): Promise<MerchantPaginationModel> {
    return serviceGenericFunction(
      () => this.#getPage(forMerchants, ...request),
      'SEARCH_MERCHANTS_FROM_CATEGORY_OR_BUSINESS_TYPE',
    )
  }

  searchItems(businessTypeId: string | undefined, text: string): Promise<readonly BusinessTypeItemsSearchModel[]> {
    return serviceGenericFunction(() => this.#getGroups(forItems, businessTypeId, text), 'SEARCH_MERCHANTS')
  }

  searchItemsFromCategoryOrBusinessType(...request: PageRequest): Promise<ItemPaginationModel> {
    return serviceGenericFunction(
      () => this.#getPage(forItems, ...request),
      'SEARCH_MERCHANTS_FROM_CATEGORY_OR_BUSINESS_TYPE',
    )
  }

  async #getGroups<Entry>(
    search: Search<Entry>,
    businessTypeId: string | undefined,
    text: string,
  ): Promise<readonly BusinessTypeSearchGenericModel<Entry>[]> {
    const { businessType, none } = SearchHomeSearchTypes
    // The first page is the same whatever groups there are, so it needn't wait for them.
    const [answer, pagination] = await Promise.all([
      this.#get(search, search.groupsUrl, { where: [whereOf(text)] }),
      this.#getPage(search, businessTypeId ?? '', 1, text, businessTypeId === undefined ? none : businessType),
    ])
    const [first, ...others] = groupsOf<Entry>(SearchModel.fromJson(answer), businessTypeId)
    if (!first) return []
    return pagination.iterable.length > 0 ? [first.copyWith({ pagination }), ...others] : others
  }

  async #getPage<Entry>(
    search: Search<Entry>,
    ...[id, pageIndex, text, type]: PageRequest
  ): Promise<SearchHomePaginationModel<Entry>> {
    const { businessType, category } = SearchHomeSearchTypes
    const where = {
      ...whereOf(text),
      ...(type === businessType && { business_type: id }),
      ...(type === category && { [search.categoryKey]: id }),
    }
    const filter = { where: [where], page: { pageIndex, size: pageSize } }
    const { records, total = 0 } = RecordPage.fromJson(await this.#get(search, search.pagesUrl, filter))
    return new SearchHomePaginationModel<Entry>().copyWith({
      iterable: readableOf(search.entry)(records),
      nextIndex: pageIndex + 1,
      hasReachedMax: total <= pageIndex * pageSize,
    })
  }

  async #get(search: Search<unknown>, url: string, filter: object): Promise<unknown> {
    // The client would write a blank as a plus sign; the search wants it as %20.
    const encoded = encodeURIComponent(JSON.stringify(filter)).replaceAll("'", '%27')
    AppLogger.info(`Search: URL:${url}?filter QUERY: ${textOf(filter)} ENCONDED: ${encoded} `)
    const { data } = await this.httpClient.send({ url: `${url}?filter=${encoded}` })
    return search.bodyOf(data)
  }
}

function whereOf(text: string): object {
  const { lat, lon } = deliveryPosition()
  return { search_text: text, coordinates: [lat, lon] }
}

/** In the order of the home tabs, behind the group that holds the results of all, if there are several. */
function groupsOf<Entry>(
  { businessTypes, categories }: SearchModel,
  wantedId: string | undefined,
): readonly BusinessTypeSearchGenericModel<Entry>[] {
  const groups = businessTypes
    .filter(({ id }) => id === (wantedId ?? id))
    .toSorted(orderBy(({ id }) => utilSearchHomeOrderOfBusinessType(id)))
    .map((type) => {
      const own = categories.filter(({ businessType }) => businessType === type.id)
      return new BusinessTypeSearchGenericModel<Entry>(type, own)
    })
  return groups.length > 1 ? [new BusinessTypeSearchGenericModel<Entry>(allBusinessTypes, []), ...groups] : groups
}

injector.registerLazySingleton(ISearchHomeRemoteSource, (get) => new SearchHomeRemoteSource(get(HttpClient)))
