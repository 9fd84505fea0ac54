import { useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { LocationManagerCubit } from './cubit/location_manager_cubit'
import { LocationManagerStateLocation } from './cubit/location_manager_state'

/** Calls back whenever the app has learnt where to deliver. */
export function usePlaceFound(onFound: () => void): void {
  useCubitListener(LocationManagerCubit, (state) => {
    if (state instanceof LocationManagerStateLocation) onFound()
  })
}
