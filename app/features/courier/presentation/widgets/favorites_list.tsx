import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import type { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { addressSigns } from '@/app/features/location/presentation/widgets/location_card_in_search_map'
import { getFullAddress, utilTranslateAddressAlias } from '@/app/features/location/utils/address_texts'
import { FavoriteLocationsListCubit } from '@/app/features/profile/presentation/cubit/favorite_locations_list_cubit'
import { ProfileOptionsTileShimmer } from '@/app/features/profile/presentation/widgets/profile_options_tile_shimmer'
import { SharedInitialInfo } from '@/app/shared/presentation/widgets/location/shared_initial_info'
import { SharedSearchResult } from '@/app/shared/presentation/widgets/location/shared_search_result'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import styles from './favorites_list.module.css'

interface FavoritesListProps {
  onSelect: (location: ZuviLatLng, address: string, instructions: string, type: 'FAV' | 'RECENT') => void
}

/** The customer's own places, to make one a stop. */
export function FavoritesList({ onSelect }: FavoritesListProps) {
  const favorites = useCubit(FavoriteLocationsListCubit)
  const { status, savedAddresses, recentAddresses = [] } = useCubitState(FavoriteLocationsListCubit)
  if (!savedAddresses) {
    if (status === 'loading') return [1, 2, 3, 4].map((place) => <ProfileOptionsTileShimmer key={place} />)
    if (status === 'failed') return <FailurePanel onRetry={() => void favorites.getAddresses()} />
    return <SharedInitialInfo title={translate('find_starting_point')} color="var(--brand)" spaceAbove={70} />
  }

  const rowOf = (address: CustomerAddress, type: 'FAV' | 'RECENT') => {
    const { alias, position, additionalInstructions } = address
    const name = utilTranslateAddressAlias(alias)
    const fullAddress = getFullAddress(address)
    return (
      <SharedSearchResult
        key={address.id}
        title={type === 'FAV' ? name : address.address}
        subtitle={type === 'FAV' ? fullAddress : ''}
        highlight={name}
        imagePath={addressSigns[address.type]}
        onTap={() => position && onSelect(position, fullAddress, additionalInstructions, type)}
      />
    )
  }
  return (
    <div className={styles.places}>
      {savedAddresses.length > 0 && <h2>{translate('route_favorite_title')}</h2>}
      {savedAddresses.map((address) => rowOf(address, 'FAV'))}
      {recentAddresses.length > 0 && <h2>{translate('search_home_recents')}</h2>}
      {recentAddresses.map((address) => rowOf(address, 'RECENT'))}
    </div>
  )
}
