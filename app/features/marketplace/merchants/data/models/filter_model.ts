import { Value } from '@/app/core/model/value'

export enum EnumMerchantStatus {
  both = 'both',
  closed = 'closed',
  open = 'open',
}

/** What narrows a list of merchants: `new FilterModel()` does not, its copies do. */
export class FilterModel extends Value {
  readonly promotions: boolean = false
  readonly clave: boolean = false
  readonly yappy: boolean = false
  readonly withDeliveryPrice: boolean = false
  /** In kilometres. Exactly 10 is no limit. */
  readonly distance: number = 10
  readonly merchantStatus: EnumMerchantStatus = EnumMerchantStatus.both
}
