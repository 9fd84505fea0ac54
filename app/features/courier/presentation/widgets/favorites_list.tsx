/*
 * Lists the customer's saved and recent addresses and reports the one that is tapped.
 * SavedAddresses hands both lists to the function inside it, and rowOf draws a row for either
 * kind. The kind travels on to onSelect, so the caller can tell a favorite from a recent place. If
 * both lists are empty, a hint stands in their place.
 */
import { translate } from '@/app/core/localization/translate'
import type { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { addressSigns } from '@/app/features/location/presentation/widgets/location_card_in_search_map'
import { getFullAddress, utilTranslateAddressAlias } from '@/app/features/location/utils/address_texts'
import { SavedAddresses } from '@/app/features/profile/presentation/widgets/saved_addresses'
import { SharedInitialInfo } from '@/app/shared/presentation/widgets/location/shared_initial_info'
import { SharedSearchResult } from '@/app/shared/presentation/widgets/location/shared_search_result'
import styles from './favorites_list.module.css'

interface FavoritesListProps {
  onSelect: (location: ZuviLatLng, address: string, instructions: string, type: 'FAV' | 'RECENT') => void
}

/** The customer's own places, to make one a stop. */
export function FavoritesList({ onSelect }: FavoritesListProps) {
  // The kind changes what is read, not what is selected: a favorite is titled by its translated
  // alias with the full address below, a recent place by its address field. Either way onSelect
  // gets the full address.
  const rowOf = (address: CustomerAddress, type: 'FAV' | 'RECENT') => {
    const { alias, position, additionalInstructions } = address
    const name = utilTranslateAddressAlias(alias)
    const fullAddress = getFullAddress(address)
    // An address without a position is still listed, but a tap on it does nothing, as a stop needs
    // its place on the map. Keys need to differ only within each of the two lists, because React
    // keeps the lists apart.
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
    <SavedAddresses>
      {(saved, recent) =>
        saved.length + recent.length === 0 ? (
          <SharedInitialInfo title={translate('find_starting_point')} color="var(--brand)" spaceAbove={70} />
        ) : (
          <div className={styles.places}>
            {saved.length > 0 && <h2>{translate('route_favorite_title')}</h2>}
            {saved.map((address) => rowOf(address, 'FAV'))}
            {recent.length > 0 && <h2>{translate('search_home_recents')}</h2>}
            {recent.map((address) => rowOf(address, 'RECENT'))}
          </div>
        )
      }
    </SavedAddresses>
  )
}
