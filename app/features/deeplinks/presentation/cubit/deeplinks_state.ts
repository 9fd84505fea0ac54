import { record } from '@/app/core/model/value'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'

export class DeeplinksStateInitial {}
export class DeeplinksStateLoaded {
  constructor(
    readonly merchant: MerchantModel,
    /** Whether it delivers to the customer. */
    readonly availableAtLocation: boolean,
  ) {}

  /** Whether its page can be opened. Without a word on whether it is enabled, it has to deliver. */
  get isOpenable(): boolean {
    const { enabled, isInTimeCatalog = true } = this.merchant
    return enabled === undefined ? this.availableAtLocation : enabled && isInTimeCatalog
  }
}
/** With neither flag, a merchant is being looked for, or is not to be had. */
export class DeeplinksStateError extends record<{ categoryError: boolean; businessTypeError: boolean }>() {}
/** The home tab of this business type is to select a category. */
export class DeeplinksStateCategoryState {
  constructor(
    readonly categoryId: string,
    readonly businessTypeId: string,
  ) {}
}

export type DeeplinksState =
  | DeeplinksStateInitial
  | DeeplinksStateLoaded
  | DeeplinksStateError
  | DeeplinksStateCategoryState
