import { deliveryPlace } from '@/app/core/preferences/delivery_position'
import {
  LocationManagerStateInitial,
  LocationManagerStateLoading,
  LocationManagerStateLocation,
  type LocationManagerState,
} from '../presentation/cubit/location_manager_state'

export type Place = 'finding' | 'known' | 'missing'

/** What is known of the place that orders go to. */
export function deliveryPlaceIn(state: LocationManagerState): Place {
  if (state instanceof LocationManagerStateLocation) return 'known'
  if (state instanceof LocationManagerStateLoading) return 'finding'
  // The place of the app's last run holds until the phone has found its position.
  if (state instanceof LocationManagerStateInitial) return deliveryPlace() ? 'known' : 'finding'
  return 'missing'
}
