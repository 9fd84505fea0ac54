import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { FavoriteLocationsListCubit } from '@/app/features/profile/presentation/cubit/favorite_locations_list_cubit'
import {
  FavoriteLocationsListStateLoaded,
  FavoriteLocationsListStateLoading,
} from '@/app/features/profile/presentation/cubit/favorite_locations_list_state'
import { ProfileOptionsTileShimmer } from '@/app/features/profile/presentation/widgets/profile_options_tile_shimmer'
import { EmptyLocationsWarning } from './empty_locations_warning'
import { LocationCardInSearchMap } from './location_card_in_search_map'
import styles from './location_favorites_locations_list.module.css'

/** The addresses that the customer has saved, to be chosen. */
export function LocationFavoritesLocationsList() {
  const state = useCubitState(FavoriteLocationsListCubit)
  if (state instanceof FavoriteLocationsListStateLoading) {
    return (
      <>
        <ProfileOptionsTileShimmer />
        <ProfileOptionsTileShimmer />
      </>
    )
  }
  if (!(state instanceof FavoriteLocationsListStateLoaded)) return null
  if (state.savedAddresses.length === 0) return <EmptyLocationsWarning />
  return (
    <section className={styles.list}>
      <h2>{translate('favorite_locations_profile_text')}</h2>
      {state.savedAddresses.map((address) => (
        <LocationCardInSearchMap key={address.id} address={address} />
      ))}
    </section>
  )
}
