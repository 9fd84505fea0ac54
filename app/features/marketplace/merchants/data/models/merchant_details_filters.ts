import { Value } from '@/app/core/model/value'

export enum EnumMerchantDetailsFilters {
  alphabeticallyAZ = 'alphabeticallyAZ',
  alphabeticallyZA = 'alphabeticallyZA',
  priceHighToLow = 'priceHighToLow',
  priceLowToHigh = 'priceLowToHigh',
}

/** The order of a catalogue: `new MerchantDetailsFilters()` leaves it as the merchant has it, its copies may not. */
export class MerchantDetailsFilters extends Value {
  readonly principalFilters: EnumMerchantDetailsFilters | undefined = undefined
  readonly withPromotion: boolean = false
  readonly withoutPromotion: boolean = false
}
