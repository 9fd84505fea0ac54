import { record } from '@/app/core/model/value'
import type { CustomerAddress } from '@/app/features/location/data/models/customer_address'

export type FavoriteLocationsListActions = 'add' | 'delete' | 'edit'

export type ChangeFailure = 'failed' | 'offline'

interface Fields {
  status: 'initial' | 'loading' | 'loaded' | 'failed'
  /** Absent until they have been loaded. What fails later takes nothing away from them. */
  savedAddresses?: readonly CustomerAddress[]
  recentAddresses?: readonly CustomerAddress[]
  /** The last change, to be confirmed to the customer. */
  action?: FavoriteLocationsListActions
  /** Why the last change was not made: "override" asks whether it may replace the home or work that there is. */
  refusal?: ChangeFailure | 'override'
}

export class FavoriteLocationsListState extends record<Fields>() {}
