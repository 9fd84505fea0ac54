import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { anything, listOf, number, optional } from '@/app/core/model/readers'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { FeedbackModel } from '../models/feedback_model'
import type { OrderModel } from '../models/order_model'
import { OrderRatingModel } from '../models/order_rating_model'

export abstract class IRatingRemoteSource {
  /** The first of what is stored; nothing while the order has not been rated. */
  abstract getFeedback(order: OrderModel): Promise<FeedbackModel | undefined>
  /** The tips that are offered, in dollars. */
  abstract getBaksheesh(order: OrderModel): Promise<readonly number[]>
  abstract getCourierRaiting(order: OrderModel): Promise<OrderRatingModel>
  abstract getMarketRaiting(order: OrderModel): Promise<OrderRatingModel>
  abstract sendFeedback(courier: FeedbackModel): Promise<void>
  abstract sendFeedbackMerchant(merchant: FeedbackModel, courier: FeedbackModel, order: OrderModel): Promise<void>
}

export class RatingRemoteSource implements IRatingRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getFeedback(order: OrderModel): Promise<FeedbackModel | undefined> {
    const url = `${UtilApiVersion.endpointsOf(order).getFeedbackUrl}/${encodeURIComponent(order.orderId)}`
    return this.#get(url, 'GET_FEEDBACK', (data) => optional(FeedbackModel)(listOf(anything)(data)[0]))
  }
  getBaksheesh(order: OrderModel): Promise<readonly number[]> {
    return this.#get(UtilApiVersion.endpointsOf(order).getBaksheeshUrl, 'GET_BAKSHEESH', listOf(number))
  }
  getCourierRaiting(order: OrderModel): Promise<OrderRatingModel> {
    const url = UtilApiVersion.endpointsOf(order).getCourierRaiting
    return this.#get(url, 'GET_COURIER_RATING', (data) => OrderRatingModel.fromJson(data))
  }
  getMarketRaiting(order: OrderModel): Promise<OrderRatingModel> {
    const url = UtilApiVersion.endpointsOf(order).getMarketRaitingUrl
    return this.#get(url, 'GET_MARKET_RATING', (data) => OrderRatingModel.fromJson(data))
  }

  /** The older generation of the backend takes what is said of couriers, whoever has served the order. */
  sendFeedback(courier: FeedbackModel): Promise<void> {
    return this.#put(AppEndpoints.putFeedbackCourier, 'SEND_FEEDBACK', { fleet: courier })
  }
  sendFeedbackMerchant(merchant: FeedbackModel, courier: FeedbackModel, order: OrderModel): Promise<void> {
    const url = UtilApiVersion.endpointsOf(order).putFeedbackMarketUrl
    return this.#put(url, 'SEND_MARKET_FEEDBACK', { fleet: courier, merchant })
  }

  #get<T>(url: string, tag: string, read: (data: unknown) => T): Promise<T> {
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ url })
      return read(data)
    }, tag)
  }

  #put(url: string, tag: string, body: object): Promise<void> {
    return serviceGenericFunction(async () => {
      await this.httpClient.send({ method: 'PUT', url, body })
    }, tag)
  }
}

injector.registerLazySingleton(IRatingRemoteSource, (get) => new RatingRemoteSource(get(HttpClient)))
