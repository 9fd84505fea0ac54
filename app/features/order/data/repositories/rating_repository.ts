import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { FeedbackModel } from '../models/feedback_model'
import type { OrderModel } from '../models/order_model'
import type { OrderRatingModel } from '../models/order_rating_model'
import { IRatingRemoteSource } from '../sources/rating_remote_source'

export abstract class IRatingRepository {
  abstract getFeedback(order: OrderModel): Promise<Result<FeedbackModel | undefined>>
  abstract getBaksheesh(order: OrderModel): Promise<Result<readonly number[]>>
  abstract getCourierRaiting(order: OrderModel): Promise<Result<OrderRatingModel>>
  abstract getMarketRaiting(order: OrderModel): Promise<Result<OrderRatingModel>>
  abstract sendFeedback(courier: FeedbackModel): Promise<Result<void>>
  abstract sendFeedbackMerchant(
    merchant: FeedbackModel,
    courier: FeedbackModel,
    order: OrderModel,
  ): Promise<Result<void>>
}

export class RatingRepository implements IRatingRepository {
  constructor(private readonly remoteSource: IRatingRemoteSource) {}

  getFeedback(order: OrderModel): Promise<Result<FeedbackModel | undefined>> {
    return repositoryGenericFunction(() => this.remoteSource.getFeedback(order))
  }
  getBaksheesh(order: OrderModel): Promise<Result<readonly number[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getBaksheesh(order))
  }
  getCourierRaiting(order: OrderModel): Promise<Result<OrderRatingModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getCourierRaiting(order))
  }
  getMarketRaiting(order: OrderModel): Promise<Result<OrderRatingModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getMarketRaiting(order))
  }
  sendFeedback(courier: FeedbackModel): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.remoteSource.sendFeedback(courier))
  }
  sendFeedbackMerchant(merchant: FeedbackModel, courier: FeedbackModel, order: OrderModel): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.remoteSource.sendFeedbackMerchant(merchant, courier, order))
  }
}

injector.registerLazySingleton(IRatingRepository, (get) => new RatingRepository(get(IRatingRemoteSource)))
