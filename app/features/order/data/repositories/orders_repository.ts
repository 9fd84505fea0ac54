import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import type { OrderModel } from '../models/order_model'
import { IOrdersLocalSource } from '../sources/orders_local_source'
import { IOrdersRemoteSource, type OrdersPage, type OrdersQuery } from '../sources/orders_remote_source'

export abstract class IOrdersRepository {
  /** Nothing when there is no such order. Who can't tell its generation of the backend gets it from either. */
  abstract getOrder(id: string, version?: EnumApisVersion): Promise<Result<OrderModel | undefined>>
  abstract getOrders(query: OrdersQuery): Promise<Result<OrdersPage>>
  /** The two latest. */
  abstract getOrdersInProgress(): Promise<Result<readonly OrderModel[]>>

  /** Whether the phone has seen the order delivered, a short while ago. */
  abstract isOrderPreviuslyDelivered(externalOrderId: string): Promise<Result<boolean>>
  abstract insertDeliveredOrder(externalOrderId: string, deliveredAt: Date): Promise<Result<void>>
}

export class OrdersRepository implements IOrdersRepository {
  constructor(
    private readonly remoteSource: IOrdersRemoteSource,
    private readonly localSource: IOrdersLocalSource,
  ) {}

  async getOrder(id: string, version?: EnumApisVersion): Promise<Result<OrderModel | undefined>> {
    if (version) return repositoryGenericFunction(() => this.remoteSource.getOrder(id, version))
    const older = await this.getOrder(id, EnumApisVersion.v2)
    return older.value ? older : this.getOrder(id, EnumApisVersion.v3)
  }

  getOrders(query: OrdersQuery): Promise<Result<OrdersPage>> {
    return repositoryGenericFunction(() => this.remoteSource.getOrders(query))
  }

  getOrdersInProgress(): Promise<Result<readonly OrderModel[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getOrdersInProgress())
  }

  isOrderPreviuslyDelivered(externalOrderId: string): Promise<Result<boolean>> {
    return repositoryGenericFunction(() => this.localSource.isOrderPreviuslyDelivered(externalOrderId))
  }

  insertDeliveredOrder(externalOrderId: string, deliveredAt: Date): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.localSource.insertDeliveredOrder(externalOrderId, deliveredAt))
  }
}

injector.registerLazySingleton(
  IOrdersRepository,
  (get) => new OrdersRepository(get(IOrdersRemoteSource), get(IOrdersLocalSource)),
)
