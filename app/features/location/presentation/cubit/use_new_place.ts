import { useRef } from 'react'
import { useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { deliveryPlace } from '@/app/core/preferences/delivery_position'
import { LocationManagerCubit } from './location_manager_cubit'

/** Calls back whenever orders go to another place than before, or have one at last. */
export function useNewPlace(onNewPlace: () => void): void {
  const last = useRef(deliveryPlace())
  useCubitListener(LocationManagerCubit, () => {
    if (last.current === deliveryPlace()) return
    last.current = deliveryPlace()
    onNewPlace()
  })
}
