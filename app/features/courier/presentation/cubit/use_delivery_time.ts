import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { useByTheSecond } from '@/app/utils/hooks/use_by_the_second'
import { RouteMapCubit } from './route_map_cubit'

/** When the courier is to come. The view is also drawn again when that time passes. */
export function useDeliveryTime(): Date | undefined {
  const route = useCubit(RouteMapCubit)
  useByTheSecond(() => route.state.deliveryTime)
  return useCubitState(RouteMapCubit, (state) => state.deliveryTime)
}

/** Whether whoever pays now has to know that the time they had chosen is over. */
export function useIsLate(): boolean {
  const route = useCubit(RouteMapCubit)
  return useByTheSecond(() => route.state.isLate)
}
