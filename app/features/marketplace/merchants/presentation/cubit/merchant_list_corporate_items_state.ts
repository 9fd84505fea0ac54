import { record } from '@/app/core/model/value'
import type { MerchantModel } from '../../data/models/merchant_model'

export class MerchantListCorporatItemState extends record<{
  /**
   * With "no_place" nobody knows where the customer is, with "not_near" the item is sold only elsewhere, with "gone"
   * nowhere any more.
   */
  status: 'initial' | 'loading' | 'loaded' | 'no_place' | 'not_near' | 'gone' | 'failed'
  /** Each carries the item. At least one is loaded. */
  merchants: readonly MerchantModel[]
}>() {}
