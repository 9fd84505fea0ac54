import { record } from '@/app/core/model/value'
import type { MerchantModel } from './merchant_model'

/** One page of a list of merchants. */
export class MerchantListModel extends record<{ merchants: readonly MerchantModel[]; hasReachedMax: boolean }>() {}
