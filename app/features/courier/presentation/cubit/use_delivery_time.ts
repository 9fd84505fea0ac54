import { useSyncExternalStore } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { RouteMapCubit } from './route_map_cubit'

function everySecond(look: () => void): () => void {
  const timer = setInterval(look, 1000)
  return () => clearInterval(timer)
}

/** When the courier is to come. The view is also drawn again when that time passes. */
export function useDeliveryTime(): Date | undefined {
  const route = useCubit(RouteMapCubit)
  useSyncExternalStore(everySecond, () => route.state.deliveryTime)
  return useCubitState(RouteMapCubit, (state) => state.deliveryTime)
}

/** Whether whoever pays now has to know that the time they had chosen is over. */
export function useIsLate(): boolean {
  const route = useCubit(RouteMapCubit)
  return useSyncExternalStore(everySecond, () => route.state.isLate)
}
