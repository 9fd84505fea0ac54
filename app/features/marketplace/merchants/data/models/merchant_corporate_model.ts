import { model } from '@/app/core/model/model'
import { boolean, optional, text } from '@/app/core/model/readers'

/** A brand whose shops are merchants of their own. */
export class MerchantCorporateModel extends model({
  id: ['_id', text],
  name: ['name', text],
  enabled: ['enabled', optional(boolean)],
  businessType: ['business_type', text],
}) {}
