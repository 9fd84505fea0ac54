import type { MerchantCorporateModel } from '../../data/models/merchant_corporate_model'
import type { MerchantModel } from '../../data/models/merchant_model'
import type { EnumMerchantListError } from '../../enums/enum_merchant_list_error'

export class MerchantListCorporateStateInitial {}
export class MerchantListCorporateStateLoading {}
export class MerchantListCorporateStateLoaded {
  constructor(
    readonly merchants: readonly MerchantModel[],
    readonly corporate?: MerchantCorporateModel,
  ) {}
}
export class MerchantListCorporateStateError {
  constructor(
    readonly error: EnumMerchantListError,
    readonly corporate?: MerchantCorporateModel,
  ) {}
}

export type MerchantListCorporateState =
  | MerchantListCorporateStateInitial
  | MerchantListCorporateStateLoading
  | MerchantListCorporateStateLoaded
  | MerchantListCorporateStateError
