import { record } from '@/app/core/model/value'
import type { MerchantModel } from '../../data/models/merchant_model'

export class PromotionsState extends record<{
  status: 'loading' | 'loaded' | 'failed'
  merchants: readonly MerchantModel[]
  /** Pages count from 1. */
  nextPage: number
  hasReachedMax: boolean
}>() {
  static readonly start = new PromotionsState({ status: 'loading', merchants: [], nextPage: 1, hasReachedMax: false })

  /** There is a list to see, be it empty. It stays while its next page comes. */
  get hasList(): boolean {
    return this.status === 'loaded' || this.merchants.length > 0
  }
}
