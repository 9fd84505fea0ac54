import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient, type HttpRequestError } from '@/app/core/http/http_client'
import { listOf, number } from '@/app/core/model/readers'
import { preferences } from '@/app/core/preferences/preferences'
import { getYappyOrderFromJson, MarketOrderModel } from '@/app/features/order/data/models/market_order_model'
import { isOrderPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { errorCodesFromDatabaseHandler, genericExceptionHandler } from '@/app/utils/calls/exception_handlers'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { EnumApisVersion, UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { utilSetDeviceInfoToQuery } from '@/app/utils/phone/util_device_info'
import { ZuviStringUtils } from '@/app/utils/text/zuvi_string_utils'
import { buildCartForMarketplaceFareAndOrderCreation } from '../../utils/build_cart'
import { disabledItemsErrorHandler } from '../../utils/disabled_items_error_handler'
import type { MarketFareModel } from '../models/market_fare_model'
import type { MarketOrderCreationModel } from '../models/market_order_creation_model'

export abstract class IMarketOrderCreationRemoteSource {
  abstract getOrderConfirmation(
    apisVersion: EnumApisVersion,
    model: MarketOrderCreationModel,
  ): Promise<MarketOrderModel>
}

export class MarketOrderCreationRemoteSource implements IMarketOrderCreationRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getOrderConfirmation(apisVersion: EnumApisVersion, model: MarketOrderCreationModel): Promise<MarketOrderModel> {
    return serviceGenericFunction(
      async () => {
        const url = UtilApiVersion.endpoints[apisVersion].getOrderConfirmationUrl
        const body = await utilSetDeviceInfoToQuery(bodyOf(apisVersion, model))
        const { data } = await this.httpClient.send({ method: 'POST', url, body })
        const isToBePaid = ['yappy', 'pre-order'].includes(Object(data).type)
        const order = isToBePaid ? getYappyOrderFromJson(data) : MarketOrderModel.fromJson(data)
        return order.copyWith({ merchant: model.merchant })
      },
      'GET_ORDER_CONFIRMATION',
      { exceptionHandler },
    )
  }
}

function bodyOf(apisVersion: EnumApisVersion, model: MarketOrderCreationModel): Record<string, unknown> {
  const { merchant, marketFare, cartItems } = model
  const { address = null, latitude = null, longitude = null } = preferences
  const [merchantLatitude, merchantLongitude] = listOf(number)(merchant.location)
  const isCorporate = isOrderPaidByCompany(apisVersion)
  const isNewer = apisVersion === EnumApisVersion.v3
  const { information, ...payment } = isCorporate ? {} : paymentOf(apisVersion, model)
  return {
    force_update: model.forceUpdate ?? false,
    delivery_address: address,
    restaurant_id: merchant.id,
    cart: buildCartForMarketplaceFareAndOrderCreation(true, apisVersion, cartItems),
    driver_notes: model.driverNotes,
    delivery_notes: model.merchantNotes,
    delivery_latitude: latitude,
    delivery_longitude: longitude,
    longitude: number(merchantLongitude),
    is_corporate: isCorporate,
    latitude: number(merchantLatitude),
    [isNewer ? 'additional_information' : 'additionalInformation']: {
      merchant_name: merchant.name,
      merchant_business_type: merchant.businessType,
      total: marketFare.total,
      taxes: marketFare.taxes,
      subtotal: marketFare.subtotal,
      delivery_charges: marketFare.deliveryCharges,
      packing_charges: marketFare.packingCharges,
      services_charges: marketFare.servicesCharges,
      services_taxes: marketFare.servicesTaxes,
      ...(isNewer && newerFiguresOf(marketFare)),
      ...information,
    },
    ...payment,
  }
}

/** What only the newer backend wants back of its estimate. What is missing there is not sent. */
function newerFiguresOf(fare: MarketFareModel) {
  const { taxes, deliveryCharges = [] } = fare.additional ?? {}
  const deliveryFare = deliveryCharges
    .flatMap((charges) => [...charges])
    .map(([name, value]) => [ZuviStringUtils.keyOf(name), value])
  const { discounts, original_amounts } = fare.toJSON()
  const figures = {
    packing_charges_tax: taxes?.packingChargesTax,
    picking_charges_tax: taxes?.pickingChargesTax,
    picking_charges: fare.pickingCharges || undefined,
    delivery_charge_fare: deliveryFare.length > 0 ? Object.fromEntries(deliveryFare) : undefined,
    discounts,
    original_amounts,
    delivery_charges_pretax: fare.deliveryChargesPretax,
    service_charges_pretax: fare.serviceChargesPretax,
    service_charges_tax: fare.serviceChargesTax,
    total_taxes: fare.totalTaxes,
    total_discount: fare.totalDiscount,
    delivery_charges_tax: fare.deliveryChargesTax,
    total_discount_with_tax: fare.totalDiscountWithTax,
  }
  return Object.fromEntries(Object.entries(figures).filter(([, figure]) => figure != null))
}

/** How the customer pays. `information` belongs to the fare's figures. */
function paymentOf(apisVersion: EnumApisVersion, { paymentType, card }: MarketOrderCreationModel) {
  if (paymentType === EnumPaymentType.yappy) {
    const { phoneNumber, phoneCode } = preferences
    const information = {
      return_url: `${AppEndpoints.deeplinkBaseUrl}/yappy/success/`,
      payment_phone: phoneNumber.replaceAll(phoneCode, ''),
    }
    return { payment_mode: 'YAPPY', information }
  }
  return apisVersion === EnumApisVersion.v3
    ? { payment_mode: 'CREDIT_CARD', client_payment_method: card?.id ?? null }
    : { payment_mode: 'NMI', client_id: card?.clientId ?? null }
}

function exceptionHandler(error: HttpRequestError): void {
  disabledItemsErrorHandler(error)
  genericExceptionHandler(error, true)
  errorCodesFromDatabaseHandler(error)
}

injector.registerLazySingleton(
  IMarketOrderCreationRemoteSource,
  (get) => new MarketOrderCreationRemoteSource(get(HttpClient)),
)
