import type { Value } from '@/app/core/model/value'
import type { MerchantListModel } from '@/app/features/marketplace/merchants/data/models/merchant_list_model'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'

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

/** Appends a page to a list. Merchants may move between pages while a customer scrolls, but none is listed twice. */
export function utilAddMerchants<Entry extends Value>(
  merchants: readonly Entry[],
  page: readonly Entry[],
): readonly Entry[] {
  const isNew = (merchant: Entry, index: number) =>
    ![...merchants, ...page.slice(0, index)].some((other) => other.equals(merchant))
  return [...merchants, ...page.filter(isNew)]
}
