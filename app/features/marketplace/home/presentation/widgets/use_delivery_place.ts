import { useRef } from 'react'
import { useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { deliveryPlace } from '@/app/core/preferences/delivery_position'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import {
  LocationManagerStateInitial,
  LocationManagerStateLoading,
  LocationManagerStateLocation,
  type LocationManagerState,
} from '@/app/features/location/presentation/cubit/location_manager_state'
import { InternetCubit } from '@/app/shared/presentation/cubit/internet_cubit'

type Place = 'finding' | 'known' | 'missing'

/** What is known of the place that orders go to. Calls back when it is another than before. */
export function useDeliveryPlace(onNewPlace: () => void): Place {
  const last = useRef(deliveryPlace())
  useCubitListener(LocationManagerCubit, (state) => {
    if (!(state instanceof LocationManagerStateLocation) || last.current === deliveryPlace()) return
    last.current = deliveryPlace()
    onNewPlace()
  })
  const place = useCubitState(LocationManagerCubit, placeOf)
  const isOnline = useCubitState(InternetCubit, ({ hasConnection }) => hasConnection)
  // Who is offline should hear of that first.
  return place === 'missing' && !isOnline ? 'known' : place
}

function placeOf(state: LocationManagerState): Place {
  if (state instanceof LocationManagerStateLocation) return 'known'
  if (state instanceof LocationManagerStateLoading) return 'finding'
  // The place of the app's last run holds until the phone has found its position.
  if (state instanceof LocationManagerStateInitial) return deliveryPlace() ? 'known' : 'finding'
  return 'missing'
}
