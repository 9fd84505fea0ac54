import { useEffect, useRef, useState } from 'react'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { defaultPosition } from '@/app/features/location/data/models/zuvi_lat_lng'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import type { LocationManagerState } from '@/app/features/location/presentation/cubit/location_manager_state'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import type { DeliveryPlace } from '../../utils/util_market_checkout_error_handler'
import { MarketcheckoutfareCubit } from './marketcheckoutfare_cubit'
import { MarketcheckoutfareStateLoaded } from './marketcheckoutfare_state'

interface DeliveryPlaceInSight {
  /** The last that the customer was told of. Where a shop doesn't deliver to a new one, they can return to it. */
  accepted: DeliveryPlace
  /** The fare is for another. */
  isNew: boolean
}

/** Keeps the fare in step with the place to deliver to, and tells customers when that deserves a second look. */
export function useCheckoutPlace({ isGuest }: { isGuest: boolean }): DeliveryPlaceInSight {
  const locationManager = useCubit(LocationManagerCubit)
  const fare = useCubit(MarketcheckoutfareCubit)
  const placeNow = (): DeliveryPlace => ({
    address: locationManager.address ?? '',
    position: locationManager.location ?? defaultPosition,
  })
  const [accepted, setAccepted] = useState(placeNow)
  const [isNew, setIsNew] = useState(false)
  const wasSaved = useRef(locationManager.homeAddress !== '')
  const hasFare = useRef(false)
  const lastChange = useRef<unknown>(undefined)
  useEffect(() => () => void (lastChange.current = undefined), [])

  useCubitListener(MarketcheckoutfareCubit, (state) => {
    if (hasFare.current || !(state instanceof MarketcheckoutfareStateLoaded)) return
    hasFare.current = true
    if (!locationManager.homeAddress) {
      void utilShowFlushBar(AppIcons.warning, translate('market_checkout_check_your_location'))
    }
  })

  const follow = async (change: LocationManagerState) => {
    lastChange.current = change
    const isElsewhere = () => !placeNow().position.equals(accepted.position)
    await fare.getMarketFare({ fromCheckoutLocationListener: isElsewhere() })
    if (lastChange.current !== change) return

    const hasMoved = isElsewhere() && hasFare.current
    setIsNew(hasMoved)
    const isWorthTelling = wasSaved.current ? hasMoved : locationManager.homeAddress !== ''
    if (!isWorthTelling || !(fare.state instanceof MarketcheckoutfareStateLoaded)) return
    wasSaved.current = true
    setAccepted(placeNow())
    void utilShowFlushBar(AppIcons.mapPinLine, translate('market_checkout_location_message'))
  }
  useCubitListener(LocationManagerCubit, (state) => {
    if (!isGuest && state.status === 'located' && state.shouldGetFare) void follow(state)
  })
  return { accepted, isNew }
}
