import { Value } from '@/app/core/model/value'
import type { BusinessTypeSearchGenericModel } from '../../data/models/business_type_search_model'
import type { SearchHomePaginationModel } from '../../data/models/search_home_pagination_model'

/** "nothing": the text is too short to find anything. */
export type SearchStatus = 'initial' | 'loading' | 'loaded' | 'nothing' | 'failed'

/** `new SearchState()` is no search yet, its copies are one. */
export class SearchState<Entry> extends Value {
  readonly status: SearchStatus = 'initial'
  readonly query: string = ''
  /** What has failed runs again. */
  readonly isRetrying: boolean = false
  readonly businessTypes: readonly BusinessTypeSearchGenericModel<Entry>[] = []
  /** By the ids of the categories. */
  readonly categoriesPagination: ReadonlyMap<string, SearchHomePaginationModel<Entry>> = new Map()
  /** What customers have searched for, the latest first. Only the search for merchants remembers it. */
  readonly recentQueries: readonly string[] = []
}
