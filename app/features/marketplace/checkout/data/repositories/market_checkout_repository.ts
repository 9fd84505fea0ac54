import { injector } from '@/app/core/DI/service_locator'
import type { CartItem } from '@/app/features/marketplace/cart/data/models/cart_item'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import type { MarketFareModel } from '../models/market_fare_model'
import { IMarketCheckoutRemoteSource } from '../sources/market_checkout_remote_source'

export abstract class IMarketCheckoutRepository {
  abstract getMarketFare(
    apisVersion: EnumApisVersion,
    cartItems: readonly CartItem[],
    merchant: MerchantModel | undefined,
  ): Promise<Result<MarketFareModel>>
}

export class MarketCheckoutRepository implements IMarketCheckoutRepository {
  constructor(private readonly remoteSource: IMarketCheckoutRemoteSource) {}

  getMarketFare(...cart: Parameters<IMarketCheckoutRepository['getMarketFare']>): Promise<Result<MarketFareModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getMarketFare(...cart))
  }
}

injector.registerLazySingleton(
  IMarketCheckoutRepository,
  (get) => new MarketCheckoutRepository(get(IMarketCheckoutRemoteSource)),
)
