import { injector } from '@/app/core/DI/service_locator'
import type { MarketOrderModel } from '@/app/features/order/data/models/market_order_model'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import type { MarketOrderCreationModel } from '../models/market_order_creation_model'
import { IMarketOrderCreationRemoteSource } from '../sources/market_order_creation_remote_source'

export abstract class IMarketOrderCreationRepository {
  abstract getOrderConfirmation(
    apisVersion: EnumApisVersion,
    model: MarketOrderCreationModel,
  ): Promise<Result<MarketOrderModel>>
}

export class MarketOrderCreationRepositoryImpl implements IMarketOrderCreationRepository {
  constructor(private readonly remoteSource: IMarketOrderCreationRemoteSource) {}

  getOrderConfirmation(
    apisVersion: EnumApisVersion,
    model: MarketOrderCreationModel,
  ): Promise<Result<MarketOrderModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getOrderConfirmation(apisVersion, model))
  }
}

injector.registerLazySingleton(
  IMarketOrderCreationRepository,
  (get) => new MarketOrderCreationRepositoryImpl(get(IMarketOrderCreationRemoteSource)),
)
