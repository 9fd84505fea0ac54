import { useRef } from 'react'
import { useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { deliveryPlace } from '@/app/core/preferences/delivery_position'
import { LocationManagerCubit } from './cubit/location_manager_cubit'
import { LocationManagerStateLocation } from './cubit/location_manager_state'

/** Calls back whenever orders go to another place than before, or have one at last. */
export function useNewPlace(onNewPlace: () => void): void {
  const last = useRef(deliveryPlace())
  useCubitListener(LocationManagerCubit, (state) => {
    if (!(state instanceof LocationManagerStateLocation) || last.current === deliveryPlace()) return
    last.current = deliveryPlace()
    onNewPlace()
  })
}
