import type { MerchantModel } from '../../data/models/merchant_model'

export class SelectedMerchantStateInitial {}
export class SelectedMerchantStateLoading {}
export class SelectedMerchantStateLoaded {
  constructor(
    readonly merchant: MerchantModel,
    /** An open merchant page must load its catalogue anew. */
    readonly getMerchantItems: boolean,
  ) {}
}

export type SelectedMerchantState =
  | SelectedMerchantStateInitial
  | SelectedMerchantStateLoading
  | SelectedMerchantStateLoaded
