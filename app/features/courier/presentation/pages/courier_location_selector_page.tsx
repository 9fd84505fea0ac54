import { useRef } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { usePage } from '@/app/core/routes/page'
import { LocationAndAddress } from '@/app/features/location/data/models/location_and_address'
import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { ReverseGeoCodeCubit } from '@/app/features/location/presentation/cubit/reverse_geo_code_cubit'
import { LocationMapWidget } from '@/app/features/location/presentation/widgets/map/location_map_widget'
import { pinOf } from '@/app/features/location/presentation/widgets/map/stop_pins'
import { utilStepColor, utilStepMapTitle } from '@/app/features/location/utils/util_step'
import { backToStops, searchPlace } from '../../utils/map_route_router'
import { tellRefusal } from '../../utils/tell_refusal'
import { RouteMapCubit } from '../cubit/route_map_cubit'
import { CourierPageFrame } from '../widgets/courier_page_frame'
import { IconButtonClose } from '../widgets/icon_button_close'
import { MultiStatesButtonWidget } from '../widgets/multi_states_button_widget'
import { SharedPinRoute } from '../widgets/shared_pin_route'
import styles from './courier_location_selector_page.module.css'

interface CourierLocationSelectorPageProps {
  letter: string
  /** Where the map begins. */
  position: ZuviLatLng
}

/** Where the customer moves the map until the pin stands on the stop. Gives that to whoever opened it. */
export default function CourierLocationSelectorPage(props: CourierLocationSelectorPageProps) {
  const route = useCubit(RouteMapCubit)
  useBackGuard(() => {
    route.verifyEdit()
    backToStops()
  })
  return (
    <CourierPageFrame step={1}>
      <CubitProvider type={ReverseGeoCodeCubit}>
        <Selector {...props} />
      </CubitProvider>
    </CourierPageFrame>
  )
}

function Selector({ letter, position }: CourierLocationSelectorPageProps) {
  const route = useCubit(RouteMapCubit)
  const reverseGeoCode = useCubit(ReverseGeoCodeCubit)
  const page = usePage()
  const underPin = useRef(position)

  const lookUp = async () => {
    // The map may move on meanwhile.
    const location = underPin.current
    const [{ value: isCovered }] = await Promise.all([
      route.isLocationWithinCoverage(location),
      reverseGeoCode.getAddressInfoFromGeolocation(location),
    ])
    const { state: address } = reverseGeoCode
    const isKnown = address !== undefined && isCovered !== undefined
    return isKnown ? new LocationAndAddress(location, address, '', 'MAP', isCovered) : undefined
  }
  const choose = (place: LocationAndAddress | undefined) => {
    if (!page.isHere) return
    if (!place) tellRefusal('trouble_loading')
    else if (route.isPositionAdjacentToRoutePoint(place.location)) tellRefusal('point_repeat_map_edit')
    else page.close(place)
  }
  const search = async () => {
    const place = await searchPlace(letter, { totalpop: 1 })
    if (place) page.close(place)
  }

  return (
    <div className={styles.map}>
      <LocationMapWidget
        position={position}
        zoom={16}
        borderRadius={30}
        showCenterPin
        onCameraMove={(target) => (underPin.current = target)}
        bottomWidget={
          <div className={styles.button}>
            <MultiStatesButtonWidget
              text={translate('fix_point')}
              height={40}
              fontSize={18}
              action={lookUp}
              completion={choose}
            />
          </div>
        }
      />
      <div className={styles.stop}>
        <SharedPinRoute
          color={utilStepColor(letter)}
          title={utilStepMapTitle(letter)}
          pin={pinOf('ABCDEFG'.indexOf(letter)) ?? ''}
          showEdit
          onTap={() => void search()}
        />
        {route.state.routes.length > 1 && <IconButtonClose onTap={() => page.close()} />}
      </div>
    </div>
  )
}
