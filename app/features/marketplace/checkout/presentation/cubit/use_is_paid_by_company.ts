import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { isOrderPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { MarketcheckoutfareCubit } from './marketcheckoutfare_cubit'

/** Whether the customer's company pays this order. Each change of that comes with a new fare. */
export function useIsPaidByCompany(): boolean {
  const apisVersion = useCubitState(CartCubit, (cart) => cart.apisVersion)
  return useCubitState(MarketcheckoutfareCubit, () => isOrderPaidByCompany(apisVersion))
}
