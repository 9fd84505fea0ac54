import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { useListenerLockAppMarket } from '@/app/features/app_lock/utils/app_lock_listeners'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { centsOf } from '@/app/utils/text/money'
import type { CartItem } from '../../data/models/cart_item'
import { CartCubit } from './cart_cubit'
import { CartStateLoaded } from './cart_state'

interface CartInSight {
  merchant: MerchantModel | undefined
  price: number
  color: string
  cartItems: readonly CartItem[]
  /** The least that the merchant takes orders for. */
  minimum: number
  isBelowMinimum: boolean
}

/** What views show of the cart. */
export function useCart(): CartInSight {
  const cubit = useCubit(CartCubit)
  const state = useCubitState(CartCubit)
  const { merchant, price, color, cartItems } = state instanceof CartStateLoaded ? state : cubit
  const minimum = merchant?.settings?.deliveryMinimumOrderAmount ?? 0
  return { merchant, price, color, cartItems, minimum, isBelowMinimum: centsOf(price) < centsOf(minimum) }
}

/** Whether the way to the cart floats over the pages of the marketplace. */
export function useIsCartBarShown(): boolean {
  const cubit = useCubit(CartCubit)
  const isEmpty = useCubitState(CartCubit, () => cubit.cartItems.length === 0)
  const isMarketLocked = useListenerLockAppMarket()
  return !isEmpty && !isMarketLocked
}
