import type { LocationManagerState } from '../presentation/cubit/location_manager_state'

export type Place = 'finding' | 'known' | 'missing'

/** What is known of the place that orders go to. */
export function deliveryPlaceIn({ status, place }: LocationManagerState): Place {
  if (place.location) return 'known'
  return status === 'failed' ? 'missing' : 'finding'
}
