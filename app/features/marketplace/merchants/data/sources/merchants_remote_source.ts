import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { readableOf } from '@/app/core/model/readers'
import { deliveryPosition } from '@/app/core/preferences/delivery_position'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { orderBy } from '@/app/utils/lists/order_by'
import type { BusinessTypeModel } from '../models/business_type_model'
import type { CategoryModel } from '../models/category_model'
import { FeatureModel, sortMerchants } from '../models/feature_model'
import { EnumMerchantStatus, FilterModel } from '../models/filter_model'
import { MerchantListModel } from '../models/merchant_list_model'
import { MerchantModel } from '../models/merchant_model'
import { RecordPage } from '../models/record_page'

export abstract class IMerchantsRemoteSource {
  abstract getMerchantsByBusinessTypeAndPage(
    businessType: BusinessTypeModel,
    filter: FilterModel,
    page: number,
  ): Promise<MerchantListModel>
  abstract getMerchantsByCategoryAndPage(
    category: CategoryModel,
    filter: FilterModel,
    page: number,
  ): Promise<MerchantListModel>
  abstract getMerchantsPromotionsByPage(page: number): Promise<MerchantListModel>
  abstract getMerchantsByIds(ids: readonly string[]): Promise<MerchantListModel>
  abstract getMerchantsByCorporateId(corporateId: string): Promise<readonly MerchantModel[]>
  abstract getMerchantAndItemsByCorporateId(
    corporateId: string,
    parentItemId: string,
  ): Promise<readonly MerchantModel[]>
  abstract getFeatureMerchants(): Promise<readonly FeatureModel[]>
}

const pageSize = 10

export class MerchantsRemoteSource implements IMerchantsRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getMerchantsByBusinessTypeAndPage(
    { id }: BusinessTypeModel,
    filter: FilterModel,
    page: number,
  ): Promise<MerchantListModel> {
    return serviceGenericFunction(() => {
      const where = { ...deliveryPosition(), business_type: id, ...conditionsOf(filter) }
      return this.#getPage(AppEndpoints.v3getMerchantsByQuery, where, page)
    }, 'GET_MERCHANT_BY_BUSINESS_TYPE_AND_PAGE')
  }

  getMerchantsByCategoryAndPage({ id }: CategoryModel, filter: FilterModel, page: number): Promise<MerchantListModel> {
    return serviceGenericFunction(() => {
      const where = { ...deliveryPosition(), category: id, ...conditionsOf(filter) }
      return this.#getPage(AppEndpoints.v3getMerchantsByQuery, where, page)
    }, 'GET_MERCHANT_BY_CATEGORY_AND_PAGE')
  }

  getMerchantsPromotionsByPage(page: number): Promise<MerchantListModel> {
    return serviceGenericFunction(
      () => this.#getPage(AppEndpoints.v3getMerchantsWithPromotions, deliveryPosition(), page),
      'GET_MERCHANTS_PROMOTIONS_BY_PAGE',
    )
  }

  getMerchantsByIds(ids: readonly string[]): Promise<MerchantListModel> {
    return serviceGenericFunction(async () => {
      const where = { _id: ids, ...deliveryPosition() }
      const { merchants } = await this.#getPage(AppEndpoints.v3getMerchantsByQuery, where, 1, 100)
      return new MerchantListModel({ merchants, hasReachedMax: true })
    }, 'GET_MERCHANT_BY_ID')
  }

  getMerchantsByCorporateId(corporateId: string): Promise<readonly MerchantModel[]> {
    return serviceGenericFunction(async () => {
      const where = { corporate_id: corporateId, ...deliveryPosition() }
      const { merchants } = await this.#getPage(AppEndpoints.v3getMerchantsByQuery, where, 1)
      return merchants
    }, 'GET_MERCHANTS_BY_CORPORATE_ID')
  }

  getMerchantAndItemsByCorporateId(corporateId: string, parentItemId: string): Promise<readonly MerchantModel[]> {
    return serviceGenericFunction(async () => {
      const path = [corporateId, parentItemId].map(encodeURIComponent).join('/')
      const url = `${AppEndpoints.getMerchantsItemsByQuery}/${path}`
      const { data } = await this.httpClient.send({ method: 'POST', url, body: deliveryPosition() })
      return readableOf(MerchantModel)(data)
    }, 'GET_MERCHANTS_BY_CORPORATE_ITEM_ID')
  }

  getFeatureMerchants(): Promise<readonly FeatureModel[]> {
    return serviceGenericFunction(async () => {
      const data = await this.#get(AppEndpoints.getFeatureMerchants, { where: [deliveryPosition()] })
      const sections = readableOf(FeatureModel)(data).map((section) =>
        section.copyWith({ merchants: sortMerchants(section.merchants) }),
      )
      return sections.toSorted(orderBy(({ order }) => order))
    }, 'FEATURED_MERCHANTS')
  }

  async #getPage(url: string, where: object, pageIndex: number, size = pageSize): Promise<MerchantListModel> {
    const answer = await this.#get(url, { where: [where], page: { pageIndex, size } })
    const { records, total = 0 } = RecordPage.fromJson(answer)
    return new MerchantListModel({
      merchants: readableOf(MerchantModel)(records),
      hasReachedMax: total <= pageIndex * size,
    })
  }

  async #get(url: string, filter: object): Promise<unknown> {
    const { data } = await this.httpClient.send({ url, query: { filter: JSON.stringify(filter) } })
    return data
  }
}

const { distance: noLimit } = new FilterModel()
const wireStatus = { [EnumMerchantStatus.open]: 1, [EnumMerchantStatus.closed]: 2 }

function conditionsOf({ yappy, merchantStatus, distance }: FilterModel): object {
  return {
    ...(yappy && { 'settings.payment_methods': { $in: ['yappy'] } }),
    ...(merchantStatus !== EnumMerchantStatus.both && { merchant_status: wireStatus[merchantStatus] }),
    ...(distance !== noLimit && { distance: Number(distance.toFixed(1)) }),
  }
}

injector.registerLazySingleton(IMerchantsRemoteSource, (get) => new MerchantsRemoteSource(get(HttpClient)))
