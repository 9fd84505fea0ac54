import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { model } from '@/app/core/model/model'
import { memberOf } from '@/app/core/model/readers'

/** The two generations of the backend. Each order, merchant, cart and customer belongs to one. */
export enum EnumApisVersion {
  v2 = 'v2',
  v3 = 'v3',
}

export const getEnumApisVersionFromJson = memberOf(EnumApisVersion, EnumApisVersion.v2)

export class MetadataApiVersion extends model({ apiVersion: ['api_version', getEnumApisVersionFromJson] }) {}

const v2Endpoints = {
  getZuviDebtUrl: AppEndpoints.customerZuviDebt,
  getMarketFareUrl: AppEndpoints.getMarketFare,
  getOrderConfirmationUrl: AppEndpoints.getOrderConfirmation,
  getOrdersUrl: AppEndpoints.getOrders,
  getFeedbackUrl: AppEndpoints.getFeedback,
  getBaksheeshUrl: AppEndpoints.getFeedbackOptions,
  getCourierRaiting: AppEndpoints.getCourierRaiting,
  getMarketRaitingUrl: AppEndpoints.getMarketRaiting,
  putFeedbackMarketUrl: AppEndpoints.putFeedbackMarket,
  cancelMarketplaceOrderUrl: AppEndpoints.cancelMarketplaceOrder,
  sendMarketplaceCancelOrderReasonUrl: AppEndpoints.sendMarketplaceCancelOrderReason,
  getItemDetailsUrl: AppEndpoints.getItemDetails,
  getMerchantUrl: AppEndpoints.getMerchant,
}

const v3Endpoints: typeof v2Endpoints = {
  getZuviDebtUrl: AppEndpoints.v3CustomerZuviDebt,
  getMarketFareUrl: AppEndpoints.v3GetMarketFare,
  getOrderConfirmationUrl: AppEndpoints.v3GetOrderConfirmation,
  getOrdersUrl: AppEndpoints.v3GetOrders,
  getFeedbackUrl: AppEndpoints.v3GetFeedback,
  getBaksheeshUrl: AppEndpoints.v3GetFeedbackOptions,
  getCourierRaiting: AppEndpoints.v3GetCourierRaiting,
  getMarketRaitingUrl: AppEndpoints.v3GetMarketRaiting,
  putFeedbackMarketUrl: AppEndpoints.v3PutFeedbackMarket,
  cancelMarketplaceOrderUrl: AppEndpoints.v3CancelMarketplaceOrder,
  sendMarketplaceCancelOrderReasonUrl: AppEndpoints.v3SendMarketplaceCancelOrderReason,
  getItemDetailsUrl: AppEndpoints.v3GetItemDetails,
  getMerchantUrl: AppEndpoints.v3GetMerchant,
}

/** An order, or the settings of a merchant or a customer. */
interface Versioned {
  readonly metadata?: MetadataApiVersion
}

export const UtilApiVersion = {
  /** The addresses of the operations that both generations serve. */
  endpoints: { v2: v2Endpoints, v3: v3Endpoints },

  versionOf: (versioned?: Versioned): EnumApisVersion => versioned?.metadata?.apiVersion ?? EnumApisVersion.v2,

  isV3: (versioned?: Versioned): boolean => UtilApiVersion.versionOf(versioned) === EnumApisVersion.v3,

  /** `endpointsOf(order).getFeedbackUrl`, `endpointsOf(merchant.settings).getMerchantUrl` */
  endpointsOf: (versioned?: Versioned) => UtilApiVersion.endpoints[UtilApiVersion.versionOf(versioned)],
}
