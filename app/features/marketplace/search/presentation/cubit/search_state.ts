import type { BusinessTypeSearchGenericModel } from '../../data/models/business_type_search_model'
import type { SearchHomePaginationModel } from '../../data/models/search_home_pagination_model'

export class SearchStateInitial {}
export class SearchStateLoading {}

export class SearchStateLoaded<Entry> {
  constructor(
    readonly businessTypes: readonly BusinessTypeSearchGenericModel<Entry>[],
    /** By the ids of the categories. */
    readonly categoriesPagination: ReadonlyMap<string, SearchHomePaginationModel<Entry>>,
  ) {}
}

/** A request has failed, unless told otherwise. */
export class SearchStateError {
  readonly isShortQuery: boolean = false
  readonly isNoLocation: boolean = false
  /** The same search runs again. */
  readonly isRetrying: boolean = false

  constructor(reason: Partial<SearchStateError> = {}) {
    Object.assign(this, reason)
  }
}

export type SearchState<Entry> = SearchStateInitial | SearchStateLoading | SearchStateLoaded<Entry> | SearchStateError
