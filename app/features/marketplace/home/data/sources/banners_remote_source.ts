import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { readableOf } from '@/app/core/model/readers'
import { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { orderBy } from '@/app/utils/lists/order_by'

export abstract class IBannersRemoteSource {
  /** In their order. */
  abstract getBannersByCategory(category: string): Promise<readonly Banners[]>
  abstract getBannerById(id: string): Promise<readonly Banners[]>
}

const force_types = 'false'

export class BannersRemoteSource implements IBannersRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  /** The category is the id of a business type. */
  getBannersByCategory(category: string): Promise<readonly Banners[]> {
    return serviceGenericFunction(async () => {
      const filter = JSON.stringify({ where: [{ category, type: 'mobile' }], page: { pageIndex: 1, size: 100 } })
      const { data } = await this.httpClient.send({ url: AppEndpoints.getBanners, query: { filter, force_types } })
      return readableOf(Banners)(data).toSorted(orderBy(({ order = Infinity }) => order))
    }, 'GET_BANNERS_BY_CATEGORY')
  }

  getBannerById(id: string): Promise<readonly Banners[]> {
    return serviceGenericFunction(async () => {
      const url = `${AppEndpoints.getBannerById}/${encodeURIComponent(id)}`
      const { data } = await this.httpClient.send({ url, query: { force_types } })
      return [Banners.fromJson(data)]
    }, 'GET_BANNER_BY_ID')
  }
}

injector.registerLazySingleton(IBannersRemoteSource, (get) => new BannersRemoteSource(get(HttpClient)))
