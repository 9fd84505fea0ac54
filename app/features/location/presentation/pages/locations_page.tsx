import { useEffect } from 'react'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { device } from '@/app/core/device/device'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { ZuviRouter } from '@/app/core/routes/router'
import { FavoriteLocationFormCubit } from '@/app/features/profile/presentation/cubit/favorite_location_form_cubit'
import { FavoriteLocationsListCubit } from '@/app/features/profile/presentation/cubit/favorite_locations_list_cubit'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { HomeCubitOrLocalManagerCubitEnum } from '../../enums/home_cubit_or_local_manager_cubit_enum'
import { LocationPageFromEnum } from '../../enums/location_page_from_enum'
import { SearchMapCubit } from '../cubit/search_map_cubit'
import { getCubitType, useLocationPageFrom } from '../location_page_origins'
import { EmptyLocationsWarning } from '../widgets/empty_locations_warning'
import { LocationFavoritesLocationsList } from '../widgets/location_favorites_locations_list'
import { LocationOptions } from '../widgets/location_options'
import { LocationPageFrame } from '../widgets/location_page_frame'
import { LocationSearchBody } from '../widgets/location_search_body'
import { LocationSearchInput } from '../widgets/location_search_input'
import { loadMaps } from '../widgets/map/map_implementation'
import { useMapHolders } from '../widgets/use_map_holders'
import styles from './locations_page.module.css'

interface LocationsPageProps {
  origin: LocationPageFromEnum
  /** What to search for at once. */
  search: string
}

/** Where the customer chooses a place: by its name, on the map, by the phone's position or among the saved ones. */
export default function LocationsPage({ origin, search }: LocationsPageProps) {
  useScreenName('zuvi_page_locations')
  const isHome = origin === LocationPageFromEnum.home
  const holder = useCubit(getCubitType(origin, HomeCubitOrLocalManagerCubitEnum.localManagerCubit))
  const favoriteLocations = useCubit(FavoriteLocationsListCubit)
  const favoriteForm = useCubit(FavoriteLocationFormCubit)
  const { currentLocationListener, selectLocationFromSearchAction } = useLocationPageFrom(origin)

  useMapHolders()
  useEffect(() => void loadMaps(), [])
  useEffect(() => {
    if (isHome) void favoriteLocations.getAddresses()
  }, [isHome, favoriteLocations])
  useEffect(
    () =>
      device.lifecycle.listen((state) => {
        if (state !== 'resumed' || !holder.openedSettings) return
        void holder.reviewConfiguration({ compareWithFavorites: isHome })
      }),
    [holder, isHome],
  )

  useCubitListener(getCubitType(origin, HomeCubitOrLocalManagerCubitEnum.home), ({ status, place }) => {
    if (status === 'for_map') ZuviRouter.popAndPush('/location/map-search', { extra: { enum: origin } })
    if (status === 'located' && place.location) currentLocationListener(place.address ?? '', place.location)
  })

  const leave = () => {
    // The address that was being edited must not mix with the next one.
    favoriteForm.clearForm()
    ZuviRouter.popOnly()
  }
  useBackGuard(leave)
  return (
    <LocationPageFrame title={translate('favorite_locations_select_location')} onBack={leave}>
      <CubitProvider type={SearchMapCubit} start={(cubit) => search && cubit.searchPlacesByText(search)}>
        <div className={styles.page}>
          <LocationSearchInput search={search} />
          <LocationSearchBody options={<LocationOptions origin={origin} />} onSelect={selectLocationFromSearchAction}>
            {origin === LocationPageFromEnum.favorites ? <EmptyLocationsWarning /> : <LocationFavoritesLocationsList />}
          </LocationSearchBody>
        </div>
      </CubitProvider>
    </LocationPageFrame>
  )
}
