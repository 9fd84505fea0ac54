/*
 * Lets the customer settle on one place for a stop and closes the page with it as the result.
 * Search hits and favourites both go through `choose`, which refuses a location adjacent to a
 * route point, checks coverage and then closes with a `LocationAndAddress`. The back button and
 * the map option share `selectOnMap` instead, which closes with nothing when the map already lies
 * underneath, or else with what `pickOnMap` gives. `RouteMapCubit` answers both checks and also
 * holds the state that colours the border of the input.
 */
import { useRef, useState } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { LocationAndAddress } from '@/app/features/location/data/models/location_and_address'
import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { SearchMapCubit } from '@/app/features/location/presentation/cubit/search_map_cubit'
import { LocationSearchBody } from '@/app/features/location/presentation/widgets/location_search_body'
import { LocationSearchInput } from '@/app/features/location/presentation/widgets/location_search_input'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { SharedSelectMap } from '@/app/shared/presentation/widgets/location/shared_select_map'
import { coverWhile } from '@/app/shared/presentation/widgets/overlay/cover_while'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { pickOnMap } from '../../utils/map_route_router'
import { tellRefusal } from '../../utils/tell_refusal'
import { RouteMapCubit } from '../cubit/route_map_cubit'
import { CourierPageFrame } from '../widgets/courier_page_frame'
import { FavoritesList } from '../widgets/favorites_list'
import styles from './map_search_page.module.css'

interface MapSearchPageProps {
  letter: string
  /** Where the map begins that the page can lead to. */
  position: ZuviLatLng
  /** The page lies over that map already, and leads back there. */
  isOverMap: boolean
}

/** Where the customer finds a stop by its name or among their own places. Gives that to whoever opened it. */
export default function MapSearchPage({ letter, position, isOverMap }: MapSearchPageProps) {
  useScreenName('zuvi_page_courier_search')
  const route = useCubit(RouteMapCubit)
  const page = usePage()
  // A ref rather than state, so that a second tap sees the change at once and not only after the
  // next render.
  const isChecking = useRef(false)
  // A stop out of reach is marked until the customer looks for another place.
  const isOutOfReach = useCubitState(RouteMapCubit, ({ routeEditing }) => routeEditing?.isValid === false)
  // Goes to true with the first change of the text and stays there while the page is mounted, so
  // the mark does not return during the same search.
  const [isTyped, setIsTyped] = useState(false)
  const borderColor = isOutOfReach && !isTyped ? 'var(--delete)' : 'var(--brand)'

  const choose = async (
    location: ZuviLatLng,
    address: string,
    instructions: string,
    type: 'FIND' | 'FAV' | 'RECENT',
  ) => {
    // Taps are ignored while a coverage check runs; otherwise two choices could both get as far as
    // closing the page.
    if (isChecking.current) return
    closeKeyboard()
    // Answers without waiting, so it comes before the flag is set: returning here leaves nothing
    // to reset, and the customer can choose again.
    if (route.isPositionAdjacentToRoutePoint(location)) return tellRefusal('point_repeat_map_edit')
    isChecking.current = true
    const answer = await coverWhile(route.isLocationWithinCoverage(location))
    isChecking.current = false
    // The customer may have left during the wait, and then neither a refusal nor a result belongs
    // on the screen.
    if (!answer || !page.isHere) return
    if (answer.failure) return tellRefusal('trouble_loading')
    // Only a failed check is refused above. The outcome of a successful one travels along as
    // `answer.value`, for the receiver to act on.
    page.close(new LocationAndAddress(location, address, instructions, type, answer.value))
  }
  const selectOnMap = async () => {
    closeKeyboard()
    // `pickOnMap` is awaited before `close` is called, so this page stays open beneath the map
    // until there is an answer to pass on.
    page.close(isOverMap ? undefined : await pickOnMap(letter, position))
  }

  return (
    <CourierPageFrame>
      <CubitProvider type={SearchMapCubit}>
        <div className={styles.page}>
          <LocationSearchInput
            pause={550}
            showBackButton
            onBack={() => void selectOnMap()}
            showAvatar
            letter={letter}
            avatarColor="var(--brand-line)"
            autofocus
            borderColor={borderColor}
            enabledBorderColor={borderColor}
            onChanged={() => setIsTyped(true)}
          />
          <LocationSearchBody
            options={
              <SharedSelectMap
                label={translate('route_select_map')}
                icon={AppIcons.mapPin}
                onTap={() => void selectOnMap()}
              />
            }
            onSelect={({ name, formattedAddress }, location) =>
              void choose(location, [name, formattedAddress].filter(Boolean).join(', '), '', 'FIND')
            }
          >
            <FavoritesList onSelect={(...place) => void choose(...place)} />
          </LocationSearchBody>
        </div>
      </CubitProvider>
    </CourierPageFrame>
  )
}
