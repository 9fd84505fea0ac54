import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { useListenerLockAppMarket } from '@/app/features/app_lock/utils/app_lock_listeners'
import { CartCubit } from './cart_cubit'

/** Whether the way to the cart floats over the pages of the marketplace. */
export function useIsCartBarShown(): boolean {
  const isEmpty = useCubitState(CartCubit, ({ cartItems }) => cartItems.length === 0)
  const isMarketLocked = useListenerLockAppMarket()
  return !isEmpty && !isMarketLocked
}
