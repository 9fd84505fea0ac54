import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { EnumOrderStatus } from '@/app/features/order/enums/enum_order_status'
import { EnumOrderType } from '@/app/features/order/enums/enum_order_type'
import { MarketOrderPageComeFromEnum } from '@/app/features/order/enums/market_order_page_come_from_enum'
import { OrdersInProgressCubit } from '@/app/features/order/presentation/cubit/orders_in_progress_cubit'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { utilNotificationNavegationToOrder } from '@/app/utils/navigation/util_notification_navegation_to_order'
import { leaveForOrder } from './leave_for_order'

interface YappyPayment {
  /** That of the order. */
  id: string
  cancelUrl: string
  successUrl: string
}

/** Ends a payment when its page opens an address that says so. Whatever speaks of a cancellation goes before all else. */
export function followYappyPayment(address: string, { id, cancelUrl, successUrl }: YappyPayment): void {
  const marks = ['/order/error', 'status=canceled', ...AppEndpoints.yappyBridges]
  if (address === cancelUrl || marks.some((mark) => mark && address.includes(mark))) {
    injector.get(OrdersInProgressCubit).removeCanceledYappyOrder(id)
    ZuviRouter.popUntil('/market_checkout')
  } else if (address === successUrl) finishYappyPayment(id)
}

/** The order is paid, as far as the customer can do that. */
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
