/*
 * Describes an order of goods and works out what the app shows of it: total, shop name, business
 * type and colour. The getters prefer the nested `merchant` and fall back to `additionalInfo`,
 * since either may be absent. Orders paid with Yappy enter through `getYappyOrderFromJson`, which
 * adjusts a freshly read order.
 */
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { model } from '@/app/core/model/model'
import {
  boolean,
  fromDynamicToString,
  integer,
  listOf,
  number,
  optional,
  text,
  withDefault,
} from '@/app/core/model/readers'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { MetadataApiVersion, UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { getPaymentStatusFromString } from '../../enums/enum_order_payment_status'
import { EnumOrderStatus } from '../../enums/enum_order_status'
import { isOrderCharged } from '../../utils/util_order_payment'
import { orderFields } from './order_fields'

/**
 * Name, price and quantity have no fallback here, while a missing id becomes an empty text.
 */
export class OrderItem extends model({
  id: ['_id', withDefault(text, '')],
  name: ['name', text],
  price: ['price', number],
  quantity: ['quantity', integer],
  itemNotes: ['item_notes', optional(text)],
  description: ['description', optional(text)],
}) {}

/** An order of a merchant's goods. */
export class MarketOrderModel extends model({
  ...orderFields,
  packingCharges: ['packing_charges', withDefault(number, 0)],
  idRestaurant: ['id_restaurant', fromDynamicToString],
  merchantId: ['merchant_id', withDefault(text, '')],
  deliveryLatitude: ['delivery_latitude', withDefault(number, 0)],
  deliveryLongitude: ['delivery_longitude', withDefault(number, 0)],
  crediCardBrand: ['credi_card_brand', withDefault(text, '')],
  deliveryNotes: ['delivery_notes', withDefault(text, '')],
  discount: ['discount', withDefault(number, 0)],
  ordersCount: ['orders_count', withDefault(integer, 0)],
  shippingCost: ['shipping_cost', withDefault(number, 0)],
  interval: ['interval', withDefault(integer, 0)],
  items: ['items', withDefault(listOf(OrderItem), [])],
  merchant: ['merchant', optional(MerchantModel)],
  deliveryAddress: ['delivery_address', withDefault(text, '')],
  images: ['images', withDefault(listOf(text), [])],
  isYappy: ['is_yappy', withDefault(boolean, false)],
  paymentStatus: ['payment_status', getPaymentStatusFromString],
  metadata: ['metadata', optional(MetadataApiVersion)],
}) {
  /** What the customer pays, as the app shows it. */
  get calculatedTotal(): number {
    const { additionalInfo, amount, shippingCost } = this
    if (UtilApiVersion.isV3(this)) {
      // A total of 0 is normally filtered out of `chargesDetails` beforehand, so a missing line
      // counts as 0 too.
      return additionalInfo?.chargesDetails?.find(({ key }) => key === 'total')?.total ?? 0
    }
    if (!isOrderCharged(this)) return 0
    const deliveryCharge = additionalInfo?.deliveryChargeBreakdown?.deliveryCharge
    // Compared with undefined because a delivery charge of 0 is a real value and must still
    // replace the old one.
    if (deliveryCharge === undefined) return amount
    // Swaps the delivery charge within the amount for that of the breakdown: an amount of 20 with
    // `deliveryCharges` of 2 and a breakdown of 3 gives 21. `shippingCost` is taken out instead
    // when `deliveryCharges` is missing.
    return amount + deliveryCharge - (additionalInfo?.deliveryCharges ?? shippingCost)
  }

  /** The shop's own record may be missing. */
  get merchantName(): string {
    return this.merchant?.name ?? this.additionalInfo?.merchantName ?? ''
  }

  get businessType(): string | undefined {
    return this.merchant?.businessType ?? this.additionalInfo?.merchantBusinessType
  }

  get orderColor(): string {
    // The business type may be undefined here, when neither source names one.
    return BusinessTypeConstanst.getColorFromBusinessId(this.businessType)
  }
}

/** An order that is paid with Yappy. As long as it is new, its payment is awaited. */
export function getYappyOrderFromJson(json: unknown): MarketOrderModel {
  const order = MarketOrderModel.fromJson(json)
  const { id, orderStatus } = order
  // `fromDynamicToString` gives the text "null" for a missing id, so a check for undefined would
  // not notice it. The order's own `id` then takes its place.
  const idUnlessMissing = (other: string) => (other === 'null' ? id : other)
  // Only a pending order becomes `pendingPayment`. Any other status is kept, so an order that has
  // moved on does not fall back to awaiting payment.
  return order.copyWith({
    isYappy: true,
    orderId: idUnlessMissing(order.orderId),
    externalOrderId: idUnlessMissing(order.externalOrderId),
    orderStatus: orderStatus === EnumOrderStatus.pending ? EnumOrderStatus.pendingPayment : orderStatus,
  })
}
