import { record } from '@/app/core/model/value'
import type { MerchantCorporateModel } from '../../data/models/merchant_corporate_model'
import type { MerchantModel } from '../../data/models/merchant_model'

export class MerchantListCorporateState extends record<{
  corporate?: MerchantCorporateModel
  /** Given once they are known. None delivers to the customer if there are none, or the corporate is switched off. */
  merchants?: readonly MerchantModel[]
  hasFailed: boolean
}>() {}
