import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { FavoriteLocationsListCubit } from '@/app/features/profile/presentation/cubit/favorite_locations_list_cubit'
import { ProfileOptionsTileShimmer } from '@/app/features/profile/presentation/widgets/profile_options_tile_shimmer'
import { EmptyLocationsWarning } from './empty_locations_warning'
import { LocationCardInSearchMap } from './location_card_in_search_map'
import styles from './location_favorites_locations_list.module.css'

/** The addresses that the customer has saved, to be chosen. */
export function LocationFavoritesLocationsList() {
  const { status, savedAddresses = [] } = useCubitState(FavoriteLocationsListCubit)
  if (status === 'loading') {
    return (
      <>
        <ProfileOptionsTileShimmer />
        <ProfileOptionsTileShimmer />
      </>
    )
  }
  if (status !== 'loaded') return null
  if (savedAddresses.length === 0) return <EmptyLocationsWarning />
  return (
    <section className={styles.list}>
      <h2>{translate('favorite_locations_profile_text')}</h2>
      {savedAddresses.map((address) => (
        <LocationCardInSearchMap key={address.id} address={address} />
      ))}
    </section>
  )
}
