import type { SearchStatus } from '../presentation/cubit/search_state'

/** What the page shows for the two searches that run side by side. What one has found makes up for the other's failure. */
export function searchHomeViewOf(
  merchants: SearchStatus,
  items: SearchStatus,
  businessTypeId: string | undefined,
): SearchStatus {
  // Within one business type, items alone would pass for everything there is.
  if (merchants !== 'loaded' && (merchants !== 'failed' || businessTypeId !== undefined)) return merchants
  return items === 'failed' ? merchants : items
}
