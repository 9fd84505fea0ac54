import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'

/** The cart has become an order, whose page is to open over home. */
export function leaveForOrder(openOrder: () => unknown): void {
  injector.get(CartCubit).clearCart()
  ZuviRouter.popUntilFirstPage()
  openOrder()
}
