import { useEffect, useEffectEvent, useRef } from 'react'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { useIsCovered } from '@/app/core/routes/page'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { tellFareRefusal } from '../../utils/refusals'
import type { DeliveryPlace } from '../../utils/util_market_checkout_error_handler'
import { MarketcheckoutfareCubit } from './marketcheckoutfare_cubit'

/** Tells why there is no fare, to whoever is at the checkout or comes back to it. */
export function useFareRefusals(accepted: DeliveryPlace): void {
  const merchant = useCubitState(CartCubit, (cart) => cart.merchant)
  const state = useCubitState(MarketcheckoutfareCubit)
  const isCovered = useIsCovered()
  const told = useRef(state)
  const tell = useEffectEvent(() => {
    if (isCovered || told.current === state) return
    told.current = state
    tellFareRefusal(state, merchant, accepted)
  })
  useEffect(() => tell(), [state, isCovered])
}
