import { useEffect } from 'react'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { LocationPageFromEnum } from '../../enums/location_page_from_enum'
import type { PlaceWanted } from '../../pages'
import { SearchMapCubit } from '../cubit/search_map_cubit'
import { useLocationPageFrom } from '../cubit/use_location_page_from'
import { EmptyLocationsWarning } from '../widgets/empty_locations_warning'
import { LocationFavoritesLocationsList } from '../widgets/location_favorites_locations_list'
import { LocationOptions } from '../widgets/location_options'
import { LocationPageFrame } from '../widgets/location_page_frame'
import { LocationSearchBody } from '../widgets/location_search_body'
import { LocationSearchInput } from '../widgets/location_search_input'
import { loadMaps } from '../widgets/map/map_implementation'
import styles from './locations_page.module.css'

interface LocationsPageProps {
  wanted: PlaceWanted
  /** What to search for at once. */
  search: string
}

/** Where the customer chooses a place: by its name, on the map, by the phone's position or among the saved ones. */
export default function LocationsPage({ wanted, search }: LocationsPageProps) {
  useScreenName('zuvi_page_locations')
  const { choose, leave } = useLocationPageFrom(wanted)
  useEffect(() => void loadMaps(), [])
  useBackGuard(leave)
  return (
    <LocationPageFrame title={translate('favorite_locations_select_location')} onBack={leave}>
      <CubitProvider type={SearchMapCubit} start={(cubit) => search && cubit.searchPlacesByText(search)}>
        <div className={styles.page}>
          <LocationSearchInput search={search} />
          <LocationSearchBody
            options={<LocationOptions wanted={wanted} onSelect={choose} />}
            onSelect={({ name = '', formattedAddress = '' }, location) =>
              choose({ location, address: `${name}, ${formattedAddress}`, recentAddress: formattedAddress })
            }
          >
            {wanted.enum === LocationPageFromEnum.favorites ? (
              <EmptyLocationsWarning />
            ) : (
              <LocationFavoritesLocationsList />
            )}
          </LocationSearchBody>
        </div>
      </CubitProvider>
    </LocationPageFrame>
  )
}
