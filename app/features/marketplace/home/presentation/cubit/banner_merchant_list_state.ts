import { record } from '@/app/core/model/value'
import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'

export class BannerMerchantListState extends record<{
  banner?: Banners
  /** Given once they are known. */
  merchants?: readonly MerchantModel[]
  hasFailed: boolean
}>() {}
