import { useRef, useState } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { ZuviRouter } from '@/app/core/routes/router'
import { FavoriteLocationFormCubit } from '@/app/features/profile/presentation/cubit/favorite_location_form_cubit'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { FavoriteLocationModel } from '../../data/models/favorite_location_model'
import { defaultPosition } from '../../data/models/zuvi_lat_lng'
import { HomeCubitOrLocalManagerCubitEnum } from '../../enums/home_cubit_or_local_manager_cubit_enum'
import { LocationPageFromEnum } from '../../enums/location_page_from_enum'
import { utilFavoriteLocationsGetPlaceAddress } from '../../utils/util_favorite_locations_get_place_address'
import { FavoritesLocationCubit } from '../cubit/favorites_location_cubit'
import { LocationManagerCubit } from '../cubit/location_manager_cubit'
import { MapRenderCubit } from '../cubit/map_render_cubit'
import { ReverseGeoCodeCubit } from '../cubit/reverse_geo_code_cubit'
import { SearchMapCubit } from '../cubit/search_map_cubit'
import { closeLocationPages, formExtra, getCubitType } from '../location_page_origins'
import { HeaderTitleMap } from '../widgets/header_title_map'
import { LocationPageFrame } from '../widgets/location_page_frame'
import { LocationMapWidget } from '../widgets/map/location_map_widget'
import { useMapHolders } from '../widgets/use_map_holders'
import styles from './location_from_map_page.module.css'

/** Where the customer moves a map until the pin stands on the right place. */
export default function LocationFromMapPage({ origin }: { origin: LocationPageFromEnum }) {
  return (
    <CubitProvider type={MapRenderCubit}>
      <CubitProvider type={SearchMapCubit}>
        <CubitProvider type={ReverseGeoCodeCubit}>
          <MapPageBuilder origin={origin} />
        </CubitProvider>
      </CubitProvider>
    </CubitProvider>
  )
}

function MapPageBuilder({ origin }: { origin: LocationPageFromEnum }) {
  const mapRender = useCubit(MapRenderCubit)
  const favorites = useCubit(FavoritesLocationCubit)
  const favoriteForm = useCubit(FavoriteLocationFormCubit)
  const isMapShown = useCubitState(MapRenderCubit)
  useMapHolders()

  const leave = () => {
    mapRender.hideMap()
    favoriteForm.clearForm()
    ZuviRouter.popOnly()
  }
  useBackGuard(() => {
    favorites.setInitial({})
    leave()
  })
  return (
    <LocationPageFrame title={translate('favorite_locations_select_location')} onBack={leave}>
      <div className={styles.page}>
        <HeaderTitleMap text={translate('profile_map_search_title')} />
        <div className={styles.map}>{isMapShown && <LocationMapMiniMap origin={origin} />}</div>
      </div>
    </LocationPageFrame>
  )
}

function LocationMapMiniMap({ origin }: { origin: LocationPageFromEnum }) {
  const holder = useCubit(getCubitType(origin, HomeCubitOrLocalManagerCubitEnum.home))
  const locationManager = useCubit(LocationManagerCubit)
  const favoriteForm = useCubit(FavoriteLocationFormCubit)
  const searchMap = useCubit(SearchMapCubit)
  const reverseGeoCode = useCubit(ReverseGeoCodeCubit)
  const [start] = useState(() => holder.location ?? defaultPosition)
  const underPin = useRef(start)
  const [isConfirming, setIsConfirming] = useState(false)

  const confirm = async () => {
    setIsConfirming(true)
    const location = underPin.current
    await searchMap.searchPlacesByGeolocationAndDistance(location)
    const [name, found] = await utilFavoriteLocationsGetPlaceAddress(searchMap, reverseGeoCode, location)
    const address = name ?? found
    const place = { address, compareWithFavorites: true }
    void holder.savingLocation(location, { ...place, shouldGetFare: false })
    if (origin === LocationPageFromEnum.home) {
      void locationManager.savingLocation(location, place)
      return closeLocationPages()
    }
    // Without an address the form must not keep that of another place.
    favoriteForm.saveForm(new FavoriteLocationModel({ adressName: address ?? '', position: location }))
    ZuviRouter.popAndPush('/profile/favorite_locations/form', formExtra(origin))
  }
  return (
    <LocationMapWidget
      position={start}
      zoom={18}
      borderRadius={10}
      showCenterPin
      onCameraMove={(target) => (underPin.current = target)}
      bottomWidget={
        <SharedAcceptBtn
          text={translate('confirm')}
          width={130}
          height={38}
          fontSize={18}
          isEnabled={!isConfirming}
          isLoading={isConfirming}
          disabledColor="var(--biz)"
          onTap={() => void confirm()}
        />
      }
    />
  )
}
