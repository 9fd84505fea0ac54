import { record } from '@/app/core/model/value'
import type { MerchantModel } from '../../data/models/merchant_model'

export class SelectedMerchantState extends record<{
  merchant?: MerchantModel
  /** That of the merchant's business type. */
  merchantColor: string
  /** Until then, what is known of it is what its list has shown. */
  isLoaded: boolean
  /** An open merchant page must load its catalogue anew. */
  getMerchantItems: boolean
}>() {
  get loadedMerchant(): MerchantModel | undefined {
    return this.isLoaded ? this.merchant : undefined
  }
}
