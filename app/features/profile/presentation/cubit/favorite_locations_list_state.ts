import type { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import type { EnumFavoriteLocationType } from '../../enums/enum_favorite_location_type'

/** The last change to the list. */
export enum FavoriteLocationsListActions {
  add = 'add',
  delete = 'delete',
  edit = 'edit',
}

export class FavoriteLocationsListStateInitial {}
export class FavoriteLocationsListStateLoading {}
export class FavoriteLocationsListStateError {}
export class FavoriteLocationsListStateLoaded {
  constructor(
    readonly savedAddresses: readonly CustomerAddress[],
    readonly recentAddresses: readonly CustomerAddress[],
    /** The last change could not be saved. */
    readonly saveFailed: boolean,
    /** What to confirm to the customer. */
    readonly action?: FavoriteLocationsListActions,
  ) {}
}

/** Saving would make a second address of a kind that there is only one of. */
export class FavoriteLocationsListStateOverride {
  constructor(readonly type: EnumFavoriteLocationType) {}
}

export type FavoriteLocationsListState =
  | FavoriteLocationsListStateInitial
  | FavoriteLocationsListStateLoading
  | FavoriteLocationsListStateError
  | FavoriteLocationsListStateLoaded
  | FavoriteLocationsListStateOverride
