import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { device } from '@/app/core/device/device'
import type { EventLog, EventParameters } from '@/app/core/device/event_log'
import { translate } from '@/app/core/localization/translate'
import { AppLogger } from '@/app/core/logger/zuvi_logger'
import type { OrderCourierModel } from '@/app/features/courier/data/models/order_courier_model'
import type { MarketOrderCreationModel } from '@/app/features/marketplace/checkout/data/models/market_order_creation_model'
import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { getNameBussines } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { isOrderPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { ZuviStringUtils } from '@/app/utils/text/zuvi_string_utils'

/** The pages whose openings are counted. */
export type ScreenName =
  | 'zuvi_page_splash'
  | 'zuvi_page_home'
  | 'zuvi_page_home_search'
  | 'zuvi_page_merchant_details'
  | 'zuvi_page_merchant_search'
  | 'zuvi_page_merchant_list'
  | 'zuvi_page_merchant_list_corporate'
  | 'zuvi_page_merchant_list_deeplink'
  | 'zuvi_page_item_details'
  | 'zuvi_page_cart_details'
  | 'zuvi_page_market_checkout'
  | 'zuvi_page_yappy'
  | 'zuvi_page_order'
  | 'zuvi_page_courier_step1'
  | 'zuvi_page_courier_confirm'
  | 'zuvi_page_courier_search'
  | 'zuvi_page_courier_edit'
  | 'zuvi_page_courier_step2'
  | 'zuvi_page_courier_step3'
  | 'zuvi_page_locations'
  | 'zuvi_page_add_favorite_location'
  | 'zuvi_page_profile'
  | 'zuvi_page_wallet'
  | 'zuvi_page_about'
  | 'zuvi_page_membership_pricesmart'

/** Tells the analytics services what customers do. Nobody waits for it, and it never fails. */
export class ZuviAnalytics {
  logScreenName(name: ScreenName): void {
    this.#logFirebaseEvent('screen_view', { screen_name: name })
  }

  /** The point is a letter, or "rt" for the way back. */
  logCourierLocation(point: string): void {
    const name = point.toLowerCase()
    this.#logEvent(`location_confirmed_${name}`, { point: name })
  }
  logCourier(): void {
    this.#logEvent('zuvi_courier')
  }
  logCourierContinueOrderDetail(): void {
    this.#logEvent('continue_to_order_detail')
  }

  /** An errand was ordered, or refused for the reason given. The vehicle is named as customers read it. */
  logOrderCourier(
    { isOneway, isImmediate, isCorporate, deliveries, category, paymentMode, additionalinformation }: OrderCourierModel,
    { cardBrand, vehicleType, error, orderId }: Record<'cardBrand' | 'vehicleType' | 'error' | 'orderId', string>,
  ): void {
    const points = deliveries.length + 1
    const parameters = {
      service: 'courier',
      is_oneway: isOneway ? '1' : '0',
      is_immediate: isImmediate ? '1' : '0',
      is_corporate: `${isCorporate}`,
      total_point: isCorporate ? points : `${points}`,
      category,
      card_brand: cardBrand,
      account_type: translate(isCorporate ? 'corporate' : 'personal'),
      type_purchase: 'courier',
      currency: 'USD',
      ...(!isCorporate && { payment_method: paymentMode }),
      value: additionalinformation.total ?? 0,
      tax: additionalinformation.taxes ?? 0,
      shipping: additionalinformation.deliveryCharges ?? 0,
      custom_event_type: 'SUBSCRIBE',
      ...(orderId && { transactionId: orderId }),
      ...(error && { error }),
      ...(vehicleType && { vehicle_type: vehicleType }),
    }
    this.#logEvent('purchase_lqq', parameters)
    this.#logEvent('purchase', parameters)
  }

  logDeeplinkCourier(): void {
    this.#logEvent('zuvi_courier_deeplink')
  }
  logDeeplinkCorporateListToItem(corporateId: string): void {
    this.#logEvent('zuvi_deeplink_merchant_list', { corporate_id: corporateId })
  }
  logDeeplinkMerchantDetail(merchantName: string): void {
    this.#logEvent('zuvi_deeplink_merchant', { name_merchant: merchantName })
  }
  logDeeplinkCategory(category: string): void {
    this.#logEvent('zuvi_deeplink_category', { category })
  }
  logDeeplinkItemDetail(merchantName: string, itemName: string): void {
    this.#logEvent('zuvi_deeplink_item', { name_merchant: merchantName, name_item: itemName })
  }
  logDeeplinkCorporateList(corporateId: string, name: string): void {
    this.#logEvent('zuvi_deeplink_merchant_list_corporate', { corporate_id: corporateId, name })
  }

  /** A business type was opened, or one of its categories. */
  logMarketplace(businessType: string, { categoryType = '' } = {}): void {
    const parameters = { business_type: businessType, ...(categoryType && { category_type: categoryType }) }
    if (!categoryType) this.#logEvent(`zuvi_inapp_${ZuviStringUtils.keyOf(businessType)}`, parameters)
    this.#logEvent('zuvi_marketplace', parameters)
  }
  logPromotions(): void {
    const parameters = { business_type: 'Promociones' }
    this.#logEvent('zuvi_inapp_promotions', parameters)
    this.#logEvent('zuvi_marketplace', parameters)
  }
  logMarketplaceMerchantSearch(businessType: string, keyword: string): void {
    this.#logEvent('zuvi_marketplace_merchant_search', { keyword, business_type: businessType })
  }
  logMarketplaceSearch({ search = '' } = {}): void {
    this.#logEvent('zuvi_marketplace_search', search ? { keyword: search } : {})
  }

  logBanner(banner: Banners): void {
    const { banner_name, business_type } = parametersOf(banner)
    this.#logEvent('zuvi_banner', { banner_name, business_type })
  }
  logBannerMerchant(banner: Banners): void {
    this.#logEvent('zuvi_banner_merchant', parametersOf(banner))
  }
  logBannerMerchantsList(banner: Banners): void {
    const merchants = banner.actionSettings?.merchantsList ?? []
    this.#logEvent('zuvi_banner_merchant_list', { ...parametersOf(banner), merchants_length: `${merchants.length}` })
  }
  logBannerTap(banner: Banners, direction: 'banner_right' | 'banner_left'): void {
    this.#logEvent('zuvi_banner_tap', { ...parametersOf(banner), direction })
  }

  logMerchant(merchantName: string, totalItems: number): void {
    this.#logEvent('zuvi_merchant', { name_merchant: merchantName, total_items: `${totalItems}` })
  }
  logMerchantItem(merchantName: string, itemName: string): void {
    this.#logEvent('zuvi_merchant_item', { name_merchant: merchantName, name_merchant_item: itemName })
  }
  logCallRestaurant(merchantName: string, callType: 'restaurant' | 'order'): void {
    this.#logEvent('zuvi_call_to_restaurant', { name_restaurant: merchantName, type_call: callType })
  }

  /** An order was placed, or refused for the reason given. Both services get it, each with a delivery cost of its own. */
  logOrderMarketPurchase(
    merchant: MerchantModel,
    { marketFare, cartItems, paymentType, card }: MarketOrderCreationModel,
    { orderResponse, error }: { orderResponse?: { readonly orderId: string }; error?: string },
  ): void {
    const isCorporate = isOrderPaidByCompany(UtilApiVersion.versionOf(merchant.settings))
    const parameters = (shipping: number) =>
      filterOutNullsCustom({
        service: 'marketplace',
        total_cart: `${cartItems.length}`,
        card_brand: card?.creditCardBrand ?? '-',
        merchant_name: merchant.name,
        payment_method: paymentType === EnumPaymentType.credit ? 'card' : paymentType,
        account_type: translate(isCorporate ? 'corporate' : 'personal'),
        is_corporate: isCorporate ? '1' : '0',
        type_purchase: 'marketplace',
        currency: 'USD',
        value: marketFare.total,
        shipping: shipping.toFixed(2),
        tax: marketFare.taxes.toFixed(2),
        transactionId: error ? '' : (orderResponse?.orderId ?? '-'),
        custom_event_type: 'PURCHASE',
        error,
        merchant_business_type: getNameBussines(merchant.businessType) || undefined,
      })
    this.#logFirebaseEvent('purchase', parameters(marketFare.deliveryCharges))
    this.#logFacebookEvent('purchase', parameters(marketFare.servicesCharges))
  }

  logZuviCartStart(): void {
    this.#logEvent('zuvi_cart_start')
  }
  logAddToCart(itemName: string, quantity: string, merchantName: string): void {
    this.#logEvent('zuvi_cart', { merchant_name: merchantName, item_name: itemName, item_quantity: quantity })
  }
  logCartConfirm(): void {
    this.#logEvent('zuvi_cart_confirm')
  }

  logLogin(): void {
    this.#logEvent('zuvi_login')
  }
  logSignUp(): void {
    this.#logEvent('zuvi_signup')
  }
  logWhatsapp(chatType: 'profile' | 'order' | 'order_yappy' | 'lock' | 'login', { orderId = '' } = {}): void {
    this.#logEvent('zuvi_whats_app', { type_whatsapp: chatType, ...(orderId && { order: orderId }) })
  }
  logZuviAdress(origin: 'profile' | 'checkout'): void {
    this.#logEvent('zuvi_address', { from_adress: origin })
  }
  logWallet(originPage: 'wallet_settings' | 'wallet_marketplace' | 'wallet_courier'): void {
    this.#logEvent('zuvi_wallet', { from_page: originPage })
  }

  #logEvent(name: string, parameters: EventParameters = {}): void {
    this.#logFacebookEvent(name, parameters)
    this.#logFirebaseEvent(name, parameters)
  }

  #logFirebaseEvent(name: string, parameters: EventParameters): void {
    void handOver('Firebase', device.analytics, name, parameters)
  }

  #logFacebookEvent(name: string, parameters: EventParameters): void {
    void handOver('Facebook', device.advertising, name, filterOutNullsCustom(parameters))
  }
}

async function handOver(service: string, log: EventLog, name: string, parameters: EventParameters): Promise<void> {
  try {
    await log.logEvent(name, parameters)
  } catch (error) {
    const text = JSON.stringify(parameters)
    AppLogger.error(`ZuviAnalytics: ${service} log error. Name: ${name}, params: ${text}`, error)
  }
}

function filterOutNullsCustom(parameters: EventParameters): EventParameters {
  return Object.fromEntries(Object.entries(parameters).filter(([, value]) => value != null))
}

function parametersOf({ name, category = '', actionType }: Banners) {
  return {
    banner_name: name ?? 'Banner',
    business_type: getNameBussines(category),
    action_type: `ActionType.${actionType}`,
  }
}
