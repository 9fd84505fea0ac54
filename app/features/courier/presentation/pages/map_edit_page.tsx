import { useState, useSyncExternalStore } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { device } from '@/app/core/device/device'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { usePage } from '@/app/core/routes/page'
import type { LocationAndAddress } from '@/app/features/location/data/models/location_and_address'
import { LocationMapWidget } from '@/app/features/location/presentation/widgets/map/location_map_widget'
import { FavoriteLocationsListCubit } from '@/app/features/profile/presentation/cubit/favorite_locations_list_cubit'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { SharedSearchInputAddress } from '@/app/shared/presentation/widgets/input_search/shared_search_input_address'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { SharedTextAreaFieldWithOkAction } from '@/app/shared/presentation/widgets/shared_text_area_field_with_ok_action/shared_text_area_field_with_ok_action'
import { KeyboardDoneOption } from '@/app/shared/presentation/widgets/wrappers/keyboard_done_option'
import { wait } from '@/app/utils/time/wait'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { RouteMapModel } from '../../data/models/route_map_model'
import { backToStops, mapRouteRouter, pickOnMap, searchPlace } from '../../utils/map_route_router'
import { RouteMapCubit } from '../cubit/route_map_cubit'
import { CourierPageFrame } from '../widgets/courier_page_frame'
import { SharedCustomText } from '../widgets/shared_custom_text'
import styles from './map_edit_page.module.css'

/** Where the customer completes a stop: its place, and what the courier does there. */
export default function MapEditPage() {
  useScreenName('zuvi_page_courier_edit')
  const route = useCubit(RouteMapCubit)
  const page = usePage()
  const { stop, search, adjustOnMap } = useEditedStop()
  const isKeyboardOpen = useSyncExternalStore(device.keyboard.listen, () => device.keyboard.state > 1)
  const [isDone, setIsDone] = useState(false)
  const { nameLetter, position, instructions, isValid } = stop

  const leave = () => {
    route.verifyEdit()
    backToStops()
  }
  useBackGuard(leave)
  const goOn = async () => {
    closeKeyboard()
    setIsDone(true)
    const wasRoundTrip = route.state.isRoundTrip
    route.updateRoute()
    new ZuviAnalytics().logCourierLocation(route.state.isRoundTrip ? 'rt' : nameLetter)
    await wait(200)
    if (!page.isHere) return
    void mapRouteRouter()
    if (wasRoundTrip && !route.state.isRoundTrip) void utilShowFlushBar(AppIcons.warning, translate('roundtrip_off'))
  }
  const button = (
    <footer className={styles.end}>
      <SharedAcceptBtn
        text={translate('continue_button')}
        width={135}
        height={40}
        fontSize={19}
        isEnabled={isValid && instructions.trim() !== '' && !isDone}
        showCheck={isDone}
        disabledColor={isDone ? 'var(--biz)' : undefined}
        onTap={() => void goOn()}
      />
    </footer>
  )
  return (
    <KeyboardDoneOption textColor="var(--brand)">
      {/* Beside the keyboard there is no room for the steps. */}
      <CourierPageFrame step={isKeyboardOpen ? undefined : 1}>
        <div className={styles.stop}>
          <div className={styles.scroller}>
            <div className={styles.place}>
              <PlaceField stop={stop} onBack={leave} onSearch={search} />
            </div>
            <div className={styles.form}>
              <div className={styles.map}>
                <LocationMapWidget
                  position={position}
                  zoom={15}
                  borderRadius={10}
                  followPosition
                  hasGestures={false}
                  buttonText={translate('btn_fit_map')}
                  onPressed={adjustOnMap}
                />
              </div>
              <Instructions text={instructions} />
              {isKeyboardOpen && button}
            </div>
          </div>
        </div>
        {!isValid && !isKeyboardOpen && (
          <p className={styles.out_of_reach} role="alert">
            <Icon icon={AppIcons.closeCircle} size={40} color="var(--error-glow)" />
            {translate('no_coverage_location')}
          </p>
        )}
        {!isKeyboardOpen && button}
      </CourierPageFrame>
    </KeyboardDoneOption>
  )
}

/** The stop that is being edited when the page opens, also while the page goes, and the ways to another place for it. */
function useEditedStop() {
  const route = useCubit(RouteMapCubit)
  const addresses = useCubit(FavoriteLocationsListCubit)
  const { routes, routeEditing } = useCubitState(RouteMapCubit)
  const [stop, setStop] = useState(routeEditing ?? routes[0]!)
  if (routeEditing && routeEditing !== stop && routeEditing.indexID === stop.indexID) setStop(routeEditing)

  const { nameLetter, position, instructions } = stop
  const take = (place: LocationAndAddress | undefined) => {
    if (!place) return
    const { savedAddresses = [], recentAddresses = [] } = addresses.state
    const known = [...savedAddresses, ...recentAddresses]
    const isWritten = instructions.trim() && !known.some((one) => one.additionalInstructions === instructions)
    route.changeEditing({
      position: place.location,
      name: place.address,
      isValid: place.isCovered,
      // What the customer has written holds. The words of a saved address make way for those of another.
      ...(place.instructions && !isWritten && { instructions: place.instructions }),
    })
  }
  return {
    stop,
    search: () => void searchPlace(nameLetter, { position }).then(take),
    adjustOnMap: () => void pickOnMap(nameLetter, position).then(take),
  }
}

interface PlaceFieldProps {
  stop: RouteMapModel
  onBack: () => void
  onSearch: () => void
}

function PlaceField({ stop: { nameLetter, name, isValid }, onBack, onSearch }: PlaceFieldProps) {
  return (
    <SharedSearchInputAddress
      showBackButton
      onBack={onBack}
      showAvatar
      letter={nameLetter}
      avatarColor="var(--brand-line)"
      showMoreIcon
      readOnly
      value={name}
      hintText={name}
      color={isValid ? undefined : 'var(--delete)'}
      borderColor={isValid ? 'var(--brand-line)' : 'var(--delete)'}
      fillColor={isValid ? 'var(--paper-off)' : '#fff3f8'}
      onTap={onSearch}
      onClear={onSearch}
    />
  )
}

function Instructions({ text }: { text: string }) {
  const route = useCubit(RouteMapCubit)
  return (
    <>
      <SharedCustomText />
      <SharedTextAreaFieldWithOkAction
        label={translate('instructions')}
        value={text}
        hintText={translate('please_instructions')}
        maxLines={4}
        maxLength={4000}
        onChanged={(instructions) => route.changeEditing({ instructions })}
      />
    </>
  )
}
