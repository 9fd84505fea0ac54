import { translate } from '@/app/core/localization/translate'
import { SavedAddresses } from '@/app/features/profile/presentation/widgets/saved_addresses'
import { EmptyLocationsWarning } from './empty_locations_warning'
import { LocationCardInSearchMap } from './location_card_in_search_map'
import styles from './location_favorites_locations_list.module.css'

/** The addresses that the customer has saved, to be chosen. */
export function LocationFavoritesLocationsList() {
  return (
    <SavedAddresses>
      {(saved) =>
        saved.length === 0 ? (
          <EmptyLocationsWarning />
        ) : (
          <section className={styles.list}>
            <h2>{translate('favorite_locations_profile_text')}</h2>
            {saved.map((address) => (
              <LocationCardInSearchMap key={address.id} address={address} />
            ))}
          </section>
        )
      }
    </SavedAddresses>
  )
}
