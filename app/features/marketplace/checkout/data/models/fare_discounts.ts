import { model } from '@/app/core/model/model'
import { anything, mapOf, optional, readableOf, text, withDefault } from '@/app/core/model/readers'
import { MerchantDiscounts } from '@/app/features/marketplace/merchants/data/models/merchant_discounts'

export class FareDiscountApplied extends model({
  discount: ['discount', withDefault(text, '')],
  discountFor: ['for', anything],
}) {}

/** The promotions that made a cart cheaper, and its amounts without and with them. */
export class FareDiscounts extends model({
  discountsInformation: ['discounts_information', withDefault(readableOf(MerchantDiscounts), [])],
  discountsApplied: ['discounts_applied', withDefault(readableOf(FareDiscountApplied), [])],
  beforeDiscount: ['before_discount', optional(mapOf(anything))],
  discountApplied: ['discount_applied', optional(mapOf(anything))],
}) {
  /** Those of the applied promotions of which more is known than that they were. */
  get known(): readonly MerchantDiscounts[] {
    return this.discountsInformation.filter(({ id }) => this.discountsApplied.some(({ discount }) => discount === id))
  }
}
