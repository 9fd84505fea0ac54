import type { MerchantModel } from '../../data/models/merchant_model'

export class MerchantListCorporatItemStateInitial {}
export class MerchantListCorporatItemStateLoading {}
export class MerchantListCorporatItemStateLoaded {
  /** At least one. Each carries the item. */
  constructor(readonly merchants: readonly MerchantModel[]) {}
}
export class MerchantListCorporatItemStateError {}
/** No merchant near the customer has the item. */
export class MerchantListCorporatItemStateItemEmptyError {}
/** There is no such item, or no such corporate. */
export class MerchantListCorporatItemStateMerchantEmptyError {}
/** Nobody knows where the customer is. */
export class MerchantListCorporatItemStateLocationError {}

export type MerchantListCorporatItemState =
  | MerchantListCorporatItemStateInitial
  | MerchantListCorporatItemStateLoading
  | MerchantListCorporatItemStateLoaded
  | MerchantListCorporatItemStateError
  | MerchantListCorporatItemStateItemEmptyError
  | MerchantListCorporatItemStateMerchantEmptyError
  | MerchantListCorporatItemStateLocationError
