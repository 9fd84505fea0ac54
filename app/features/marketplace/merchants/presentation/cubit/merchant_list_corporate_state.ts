import { record } from '@/app/core/model/value'
import type { MerchantCorporateModel } from '../../data/models/merchant_corporate_model'
import type { MerchantModel } from '../../data/models/merchant_model'
import type { EnumMerchantListError } from '../../enums/enum_merchant_list_error'

/** The merchants are being looked for until they are there, at least one, or an error is. */
export class MerchantListCorporateState extends record<{
  corporate?: MerchantCorporateModel
  merchants?: readonly MerchantModel[]
  error?: EnumMerchantListError
}>() {}
