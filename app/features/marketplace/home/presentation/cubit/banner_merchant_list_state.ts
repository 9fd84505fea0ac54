import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import type { MerchantListFromBannerModel } from '@/app/features/marketplace/merchants/data/models/merchant_list_model'
import type { EnumMerchantListError } from '@/app/features/marketplace/merchants/enums/enum_merchant_list_error'

export class MerchantListStateInitial {}
export class MerchantListStateLoading {
  constructor(readonly banner?: Banners) {}
}
export class MerchantListStateLoaded {
  /** At least one merchant. */
  constructor(readonly list: MerchantListFromBannerModel) {}
}
export class MerchantListStateError {
  constructor(
    readonly error: EnumMerchantListError,
    readonly banner?: Banners,
  ) {}
}

export type BannerMerchantListState =
  | MerchantListStateInitial
  | MerchantListStateLoading
  | MerchantListStateLoaded
  | MerchantListStateError
