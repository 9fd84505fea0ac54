import { Value } from '@/app/core/model/value'
import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { SearchHomeSearchTypes } from '../../enums/search_home_search_types'

/** What has been loaded of a list of results: `new SearchHomePaginationModel()` is nothing yet, its copies are more. */
export class SearchHomePaginationModel<Entry> extends Value {
  readonly iterable: readonly Entry[] = []
  /** No page is on its way. */
  readonly shouldRequest: boolean = true
  /** Pages count from 1. */
  readonly nextIndex: number = 1
  readonly hasReachedMax: boolean = false
}

export type MerchantPaginationModel = SearchHomePaginationModel<MerchantModel>
export type ItemPaginationModel = SearchHomePaginationModel<MerchantItemModel>

/** What a page is asked for by. */
export type PageRequest = [id: string, page: number, text: string, type: SearchHomeSearchTypes]
