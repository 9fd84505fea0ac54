import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { EnumOrderStatus } from '@/app/features/order/enums/enum_order_status'
import { EnumOrderType } from '@/app/features/order/enums/enum_order_type'
import { MarketOrderPageComeFromEnum } from '@/app/features/order/enums/market_order_page_come_from_enum'
import { utilNotificationNavegationToOrder } from '@/app/features/order/utils/open_order'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { OrderCreationCubit } from '../presentation/cubit/order_creation_cubit'
import { OrderCreationStateLoaded } from '../presentation/cubit/order_creation_state'
import { leaveForOrder } from './leave_for_order'

/** Whether the page on which an order is paid is open. */
export const isPaying = () => ZuviRouter.router.state.some(({ location }) => location === '/market_checkout/yappy')

/** The customer has done all to pay an order: the page on which they did gives way to it. */
export function finishYappyPayment(id: string): void {
  const { merchant } = injector.get(CartCubit)
  const extra = {
    enum: MarketOrderPageComeFromEnum.home,
    current_state: EnumOrderStatus.pendingPayment,
    order_type: EnumOrderType.merchant,
    api_version: UtilApiVersion.versionOf(merchant?.settings),
  }
  leaveForOrder(() => utilNotificationNavegationToOrder(id, extra))
}

/** The app of the bank leads back. The app may have been started anew since the payment began, or pay another order. */
export function returnFromYappy(id: string): void {
  const { state } = injector.get(OrderCreationCubit)
  if (isPaying() && state instanceof OrderCreationStateLoaded && state.order.id === id) finishYappyPayment(id)
  else void utilNotificationNavegationToOrder(id)
}
