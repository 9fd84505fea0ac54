import { record } from '@/app/core/model/value'
import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { EnumMerchantListError } from '@/app/features/marketplace/merchants/enums/enum_merchant_list_error'

/** The merchants are being looked for until they are there, at least one, or an error is. */
export class BannerMerchantListState extends record<{
  banner?: Banners
  merchants?: readonly MerchantModel[]
  error?: EnumMerchantListError
}>() {}
