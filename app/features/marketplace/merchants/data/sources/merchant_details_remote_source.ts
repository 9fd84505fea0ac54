import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { MerchantEmptyException } from '@/app/core/error/exceptions'
import { HttpClient } from '@/app/core/http/http_client'
import { readableOf } from '@/app/core/model/readers'
import { preferences } from '@/app/core/preferences/preferences'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { orderBy } from '@/app/utils/lists/order_by'
import { MerchantModel } from '../models/merchant_model'
import { MerchantPairCategoryItems } from '../models/merchant_pair_category_items'

export abstract class IMerchantDetailsRemoteSource {
  abstract getMerchantsById(id: string): Promise<MerchantModel>
  abstract getMerchantsByIdQuery(id: string): Promise<MerchantModel>
  abstract getMerchantPaitCategoryItems(
    merchant: MerchantModel,
    merchantId: string,
  ): Promise<readonly MerchantPairCategoryItems[]>
}

export class MerchantDetailsRemoteSource implements IMerchantDetailsRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getMerchantsById(id: string): Promise<MerchantModel> {
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ url: `${AppEndpoints.getMerchant}/${encodeURIComponent(id)}` })
      return merchantOf(data, id)
    }, 'GET_MERCHANT_BY_ID')
  }

  /** The merchant if it delivers to the customer. Asked without a position, the backend decides. */
  getMerchantsByIdQuery(id: string): Promise<MerchantModel> {
    return serviceGenericFunction(async () => {
      const { latitude: lat = null, longitude: lon = null } = preferences
      const filter = JSON.stringify({ where: [{ _id: id, lat, lon }] })
      const { data } = await this.httpClient.send({ url: AppEndpoints.v3getMerchantsByQuery, query: { filter } })
      if (data === '') throw new MerchantEmptyException()
      return merchantOf(data, id)
    }, 'GET_MERCHANT_BY_ID_QUERY')
  }

  getMerchantPaitCategoryItems(
    merchant: MerchantModel,
    merchantId: string,
  ): Promise<readonly MerchantPairCategoryItems[]> {
    return serviceGenericFunction(async () => {
      const { getMerchantUrl } = UtilApiVersion.endpointsOf(merchant.settings)
      const url = `${getMerchantUrl}/${encodeURIComponent(merchantId)}/categories/items`
      const { data } = await this.httpClient.send({ url })
      const categories = readableOf(MerchantPairCategoryItems)(data)
        .filter(({ products, subcategories }) => products.length || subcategories.length)
        .map((category) =>
          category.copyWith({
            products: inOrder(category.products),
            subcategories: inOrder(category.subcategories).map((subcategory) =>
              subcategory.copyWith({ products: inOrder(subcategory.products) }),
            ),
          }),
        )
      return inOrder(categories)
    }, 'GET_MERCHANT_PAIR_CATEGORY_ITEM')
  }
}

/** Almost any object would pass for a merchant, so its id tells whether it is the one that was asked for. */
function merchantOf(json: unknown, id: string): MerchantModel {
  const merchant = MerchantModel.fromJson(json)
  if (merchant.id !== id) throw new TypeError('The answer is not about this merchant')
  return merchant
}

function inOrder<T extends { readonly order: number }>(entries: readonly T[]): T[] {
  return entries.toSorted(orderBy(({ order }) => order))
}

injector.registerLazySingleton(IMerchantDetailsRemoteSource, (get) => new MerchantDetailsRemoteSource(get(HttpClient)))
