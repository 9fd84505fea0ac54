import {
  SearchStateError,
  SearchStateInitial,
  SearchStateLoading,
  type SearchState,
} from '../presentation/cubit/search_state'

export type SearchHomeView = 'start' | 'loading' | 'results' | 'no results' | 'no location' | 'error'

/** What the page shows for the two searches that run side by side. What one has found makes up for the other's failure. */
export function searchHomeViewOf(
  merchants: SearchState<unknown>,
  items: SearchState<unknown>,
  businessTypeId: string | undefined,
): SearchHomeView {
  const first = viewOf(merchants)
  // Within one business type, items alone would pass for everything there is.
  if (first !== 'results' && (first !== 'error' || businessTypeId !== undefined)) return first
  const second = viewOf(items)
  return second === 'error' ? first : second
}

function viewOf(state: SearchState<unknown>): SearchHomeView {
  if (state instanceof SearchStateInitial) return 'start'
  if (state instanceof SearchStateLoading) return 'loading'
  if (!(state instanceof SearchStateError)) return 'results'
  if (state.isShortQuery) return 'no results'
  return state.isNoLocation ? 'no location' : 'error'
}
