import { injector } from '@/app/core/DI/service_locator'
import type { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { OrderCourierModel } from '../models/order_courier_model'
import { IOrderCourierRemoteSource } from '../sources/order_courier_remote_source'

export abstract class IOrderCourierRepository {
  abstract createOrderCourier(request: OrderCourierModel, forceUpdate: boolean): Promise<Result<CourierOrderModel>>
}

export class OrderCourierRepositoryImpl implements IOrderCourierRepository {
  constructor(private readonly remoteSource: IOrderCourierRemoteSource) {}

  createOrderCourier(request: OrderCourierModel, forceUpdate: boolean): Promise<Result<CourierOrderModel>> {
    return repositoryGenericFunction(() => this.remoteSource.createOrderCourier(request, forceUpdate))
  }
}

injector.registerLazySingleton(
  IOrderCourierRepository,
  (get) => new OrderCourierRepositoryImpl(get(IOrderCourierRemoteSource)),
)
