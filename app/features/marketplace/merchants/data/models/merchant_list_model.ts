import { record } from '@/app/core/model/value'
import type { Banners } from './banners'
import type { MerchantModel } from './merchant_model'

/** One page of a list of merchants. */
export class MerchantListModel extends record<{ merchants: readonly MerchantModel[]; hasReachedMax: boolean }>() {}

export class MerchantListFromBannerModel extends record<{ banner: Banners; merchants: readonly MerchantModel[] }>() {}
