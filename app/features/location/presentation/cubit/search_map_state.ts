import type { SearchPlaceResponse } from '../../data/models/search_place_response'

export class SearchMapStateInitial {}
export class SearchMapStateLoading {}
export class SearchMapStateLoaded {
  constructor(readonly response: SearchPlaceResponse) {}
}
export class SearchMapStateError {}

export type SearchMapState = SearchMapStateInitial | SearchMapStateLoading | SearchMapStateLoaded | SearchMapStateError
