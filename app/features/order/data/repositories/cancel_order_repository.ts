import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { OrderModel } from '../models/order_model'
import { ICancelOrderRemoteSource } from '../sources/cancel_order_remote_source'

export abstract class ICancelOrderRepository {
  /** Why customers cancel, to choose from. */
  abstract getReasonsForCancelingOrder(): Promise<Result<readonly string[]>>
  abstract cancelOrder(order: OrderModel): Promise<Result<void>>
  abstract sendReasonForCancelingOrder(order: OrderModel, reason: string): Promise<Result<void>>
}

export class CancelOrderRepositoryImpl implements ICancelOrderRepository {
  constructor(private readonly remoteSource: ICancelOrderRemoteSource) {}

  getReasonsForCancelingOrder(): Promise<Result<readonly string[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getReasonsForCancelingOrder())
  }

  cancelOrder(order: OrderModel): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.remoteSource.cancelOrder(order))
  }

  sendReasonForCancelingOrder(order: OrderModel, reason: string): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.remoteSource.sendReasonForCancelingOrder(order, reason))
  }
}

injector.registerLazySingleton(
  ICancelOrderRepository,
  (get) => new CancelOrderRepositoryImpl(get(ICancelOrderRemoteSource)),
)
