import type { MerchantListModel } from '../data/models/merchant_list_model'
import type { MerchantModel } from '../data/models/merchant_model'
import { utilAddMerchants } from './util_add_merchants'

/** What has come so far of a list that grows page by page. */
export interface MerchantPages {
  readonly merchants: readonly MerchantModel[]
  /** Pages count from 1. */
  readonly nextPage: number
  readonly hasReachedMax: boolean
}

export const noPages: MerchantPages = { merchants: [], nextPage: 1, hasReachedMax: false }

export function withPage({ merchants, nextPage }: MerchantPages, page: MerchantListModel): MerchantPages {
  return {
    merchants: utilAddMerchants(merchants, page.merchants),
    nextPage: nextPage + 1,
    hasReachedMax: page.hasReachedMax || page.merchants.length === 0,
  }
}
