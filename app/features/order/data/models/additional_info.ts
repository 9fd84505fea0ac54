/*
 * Describes the amounts, fares and payment details that come with an order. Each field pairs its
 * JSON key with the reader that converts the value, and `AdditionalInfo` nests the smaller models.
 * Orders take it in through `orderFields`, and their `calculatedTotal` draws on it: courier orders
 * prefer the total of `deliveryChargeBreakdown` to the plain `total`, while market orders use
 * `chargesDetails` or the delivery charges. The cost lines are already filtered when they arrive
 * here, so `chargesDetails` lacks those that customers may not see, and it is undefined when the
 * backend sends no list.
 */
import { model } from '@/app/core/model/model'
import {
  fromDynamicToDouble,
  fromDynamicToStringOrNull,
  listOf,
  number,
  optional,
  text,
} from '@/app/core/model/readers'
import { FareDiscounts } from '@/app/features/marketplace/checkout/data/models/fare_discounts'
import { fromDynamicToListOfChargeDetailModel } from './charge_detail_model'

/**
 * Digits are read as text because a number would lose the leading zeros of "0042". The field maps
 * run while the module loads, so this class, like the others that `AdditionalInfo` names, must
 * stay declared above it. The same key can have different readers in different models: `base_fare`
 * and `time_fare` are numbers in `DeliveryChargeBreakdown`, but `AdditionalInfo` reads them with a
 * string reader and as text. A value can therefore not be moved from one model to the other
 * without converting it.
 */
export class CardDetails extends model({ last4: ['last_4', optional(text)] }) {}

/** What a delivery charge is made of. */
export class DeliveryChargeBreakdown extends model({
  baseFare: ['base_fare', optional(number)],
  deliveryFare: ['delivery_fare', optional(number)],
  distanceFare: ['distance_fare', optional(number)],
  returnFare: ['return_fare', optional(number)],
  taxFare: ['tax_fare', optional(number)],
  totalDistance: ['total_distance', optional(number)],
  totalTime: ['total_time', optional(number)],
  timeFare: ['time_fare', optional(number)],
  waitTimeFare: ['wait_time_fare', optional(number)],
  deliveryCharge: ['delivery_charge', optional(number)],
  packingCharge: ['packing_charge', optional(number)],
  serviceTax: ['service_tax', optional(number)],
  total: ['total', optional(number)],
}) {}

/** What each means of payment bore. The wallet is the customer's own balance. */
export class PaymentDeduction extends model({
  creditCardDeduction: ['credit_card_deduction', optional(number)],
  walletDeduction: ['wallet_deduction', optional(number)],
  yappyDeduction: ['yappy_deduction', optional(number)],
}) {}

/** The way of one leg of a courier's errand. */
export class DeliveryPolyline extends model({
  distance: ['distance', fromDynamicToStringOrNull],
  duration: ['duration', fromDynamicToStringOrNull],
  polylines: ['polylines', optional(listOf(text))],
}) {}

/** What the backend has worked out for an order, its amounts above all. */
export class AdditionalInfo extends model({
  total: ['total', fromDynamicToDouble],
  originalTotal: ['original_total', fromDynamicToDouble],
  taxes: ['taxes', fromDynamicToDouble],
  subtotal: ['subtotal', fromDynamicToDouble],
  originalSubtotal: ['original_subtotal', fromDynamicToDouble],
  deliveryCharges: ['delivery_charges', fromDynamicToDouble],
  packingCharges: ['packing_charges', fromDynamicToDouble],
  servicesCharges: ['services_charges', fromDynamicToDouble],
  serviceCharge: ['service_charge', fromDynamicToDouble],
  totalCollect: ['total_collect', fromDynamicToDouble],
  tip: ['tip', fromDynamicToDouble],
  /** Where the page of a Yappy payment ends, paid or not. */
  returnUrl: ['return_url', optional(text)],
  failUrl: ['fail_url', optional(text)],
  paymentPhone: ['payment_phone', optional(text)],
  servicesTaxes: ['services_taxes', optional(number)],
  distanceFare: ['distance_fare', fromDynamicToDouble],
  deliveryFare: ['delivery_fare', fromDynamicToDouble],
  cardDetails: ['card_details', optional(CardDetails)],
  timeFare: ['time_fare', optional(text)],
  waitTimeFare: ['wait_time_fare', optional(text)],
  additionalDistance: ['additional_distance', fromDynamicToStringOrNull],
  additionalPoint: ['additional_point', fromDynamicToStringOrNull],
  baseFare: ['base_fare', fromDynamicToStringOrNull],
  taxesFare: ['taxes_fare', fromDynamicToStringOrNull],
  returnFare: ['return_fare', fromDynamicToStringOrNull],
  totalDuration: ['total_duration', fromDynamicToStringOrNull],
  totalDistance: ['total_distance', fromDynamicToStringOrNull],
  polyline: ['polyline', fromDynamicToStringOrNull],
  merchantName: ['merchant_name', fromDynamicToStringOrNull],
  merchantBusinessType: ['merchant_business_type', fromDynamicToStringOrNull],
  deliveryPolyline: ['delivery_polyline', optional(listOf(DeliveryPolyline))],
  deliveryChargeBreakdown: ['delivery_charge_breakdown', optional(DeliveryChargeBreakdown)],
  paymentDeduction: ['payment_deduction', optional(PaymentDeduction)],
  chargesDetails: ['charges_details', fromDynamicToListOfChargeDetailModel],
  debt: ['debt', fromDynamicToDouble],
  discounts: ['discounts', optional(FareDiscounts)],
  totalDiscount: ['total_discount', fromDynamicToDouble],
}) {}
