import { useRef, useState } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import type { ZuviLatLng } from '../../data/models/zuvi_lat_lng'
import type { PlaceWanted } from '../../pages'
import { utilFavoriteLocationsGetPlaceAddress } from '../../utils/util_favorite_locations_get_place_address'
import { ReverseGeoCodeCubit } from '../cubit/reverse_geo_code_cubit'
import { SearchMapCubit } from '../cubit/search_map_cubit'
import { useLocationPageFrom } from '../cubit/use_location_page_from'
import { HeaderTitleMap } from '../widgets/header_title_map'
import { LocationPageFrame } from '../widgets/location_page_frame'
import { LocationMapWidget } from '../widgets/map/location_map_widget'
import styles from './location_from_map_page.module.css'

interface LocationFromMapPageProps {
  wanted: PlaceWanted
  start: ZuviLatLng
}

/** Where the customer moves a map until the pin stands on the right place. */
export default function LocationFromMapPage(props: LocationFromMapPageProps) {
  return (
    <CubitProvider type={SearchMapCubit}>
      <CubitProvider type={ReverseGeoCodeCubit}>
        <MapPageBuilder {...props} />
      </CubitProvider>
    </CubitProvider>
  )
}

function MapPageBuilder({ wanted, start }: LocationFromMapPageProps) {
  const searchMap = useCubit(SearchMapCubit)
  const reverseGeoCode = useCubit(ReverseGeoCodeCubit)
  const { choose, leave } = useLocationPageFrom(wanted)
  const underPin = useRef(start)
  const [isConfirming, setIsConfirming] = useState(false)
  useBackGuard(leave)

  const confirm = async () => {
    setIsConfirming(true)
    const location = underPin.current
    await searchMap.searchPlacesByGeolocationAndDistance(location)
    const [name, found] = await utilFavoriteLocationsGetPlaceAddress(searchMap, reverseGeoCode, location)
    setIsConfirming(false)
    choose({ location, address: name ?? found, compareWithFavorites: true })
  }
  return (
    <LocationPageFrame title={translate('favorite_locations_select_location')} onBack={leave}>
      <div className={styles.page}>
        <HeaderTitleMap text={translate('profile_map_search_title')} />
        <div className={styles.map}>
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
        </div>
      </div>
    </LocationPageFrame>
  )
}
