import type { LocationSearchResult } from '../../data/models/search_place_response'

export interface SearchMapState {
  readonly status: 'initial' | 'loading' | 'loaded' | 'failed'
  /** The text that was last searched for. */
  readonly query: string
  readonly results: readonly LocationSearchResult[]
}
