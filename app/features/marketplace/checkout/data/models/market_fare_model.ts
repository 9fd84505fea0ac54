import { model } from '@/app/core/model/model'
import { anything, fromDynamicToDouble, listOf, mapOf, number, optional, withDefault } from '@/app/core/model/readers'
import { fromDynamicToListOfChargeDetailModel } from '@/app/features/order/data/models/charge_detail_model'
import { FareDiscounts } from './fare_discounts'

export class FareTaxes extends model({
  tax: ['tax', fromDynamicToDouble],
  packingCharges: ['packing_charges', fromDynamicToDouble],
  packingChargesTax: ['packing_charges_tax', fromDynamicToDouble],
  pickingChargesTax: ['picking_charges_tax', fromDynamicToDouble],
}) {}

export class FareAdditional extends model({
  taxes: ['taxes', optional(FareTaxes)],
  deliveryCharges: ['delivery_charges', optional(listOf(mapOf(anything)))],
}) {}

/** What a cart costs when it is brought to a place. Orders carry its figures back to the backend. */
export class MarketFareModel extends model({
  total: ['total', number],
  subtotal: ['subtotal', withDefault(number, 0)],
  deliveryCharges: ['delivery_charges', withDefault(number, 0)],
  taxes: ['taxes', withDefault(number, 0)],
  packingCharges: ['packing_charges', withDefault(number, 0)],
  servicesCharges: ['services_charges', withDefault(number, 0)],
  servicesTaxes: ['services_taxes', withDefault(number, 0)],
  pickingCharges: ['picking_charges', withDefault(number, 0)],
  totalDiscount: ['total_discount', fromDynamicToDouble],
  deliveryChargesPretax: ['delivery_charges_pretax', fromDynamicToDouble],
  serviceChargesPretax: ['service_charges_pretax', fromDynamicToDouble],
  serviceChargesTax: ['service_charges_tax', fromDynamicToDouble],
  totalTaxes: ['total_taxes', fromDynamicToDouble],
  totalDiscountWithTax: ['total_discount_with_tax', anything],
  additional: ['additional', optional(FareAdditional)],
  charges: ['charges', fromDynamicToListOfChargeDetailModel],
  discounts: ['discounts', optional(FareDiscounts)],
  originalAmounts: ['original_amounts', optional(mapOf(anything))],
  deliveryChargesTax: ['delivery_charges_tax', anything],
}) {}
