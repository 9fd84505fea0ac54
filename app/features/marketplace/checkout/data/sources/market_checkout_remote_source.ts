import { injector } from '@/app/core/DI/service_locator'
import { HttpClient, type HttpRequestError } from '@/app/core/http/http_client'
import { preferences } from '@/app/core/preferences/preferences'
import type { CartItem } from '@/app/features/marketplace/cart/data/models/cart_item'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { isOrderPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { errorCodesFromDatabaseHandler } from '@/app/utils/calls/exception_handlers'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { EnumApisVersion, UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { buildCartForMarketplaceFareAndOrderCreation } from '../../utils/build_cart'
import { disabledItemsErrorHandler } from '../../utils/disabled_items_error_handler'
import { MarketFareModel } from '../models/market_fare_model'

export abstract class IMarketCheckoutRemoteSource {
  abstract getMarketFare(
    apisVersion: EnumApisVersion,
    cartItems: readonly CartItem[],
    merchant: MerchantModel | undefined,
  ): Promise<MarketFareModel>
}

export class MarketCheckoutRemoteSource implements IMarketCheckoutRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getMarketFare(
    apisVersion: EnumApisVersion,
    cartItems: readonly CartItem[],
    merchant: MerchantModel | undefined,
  ): Promise<MarketFareModel> {
    return serviceGenericFunction(
      async () => {
        const url = UtilApiVersion.endpoints[apisVersion].getMarketFareUrl
        const body = {
          merchant_id: merchant?.id ?? '',
          cart: buildCartForMarketplaceFareAndOrderCreation(false, apisVersion, cartItems),
          is_corporate: isOrderPaidByCompany(apisVersion),
          ...placesOf(apisVersion, merchant),
        }
        return MarketFareModel.fromJson((await this.httpClient.send({ method: 'POST', url, body })).data)
      },
      'GET_MARKET_FARE',
      { exceptionHandler },
    )
  }
}

/** The older backend knows where its merchants are. */
function placesOf(apisVersion: EnumApisVersion, merchant: MerchantModel | undefined) {
  const { latitude = null, longitude = null } = preferences
  if (apisVersion === EnumApisVersion.v2) return { longitude, latitude }
  return {
    delivery_latitude: latitude,
    delivery_longitude: longitude,
    longitude: merchant?.location?.at(-1) ?? '',
    latitude: merchant?.location?.[0] ?? '',
    add_discounts: true,
  }
}

function exceptionHandler(error: HttpRequestError): void {
  disabledItemsErrorHandler(error)
  errorCodesFromDatabaseHandler(error)
}

injector.registerLazySingleton(IMarketCheckoutRemoteSource, (get) => new MarketCheckoutRemoteSource(get(HttpClient)))
