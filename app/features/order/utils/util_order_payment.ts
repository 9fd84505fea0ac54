import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import type { MarketOrderModel } from '../data/models/market_order_model'
import type { OrderModel } from '../data/models/order_model'
import { EnumOrderPaymentStatus } from '../enums/enum_order_payment_status'
import { isOrderCancelled } from '../enums/enum_order_status'

/** Reasons that the older backend gives when a payment with Yappy has not come about. */
const unpaidReasons = ['payment cancellation callback', 'time to make payment over', 'error in yappy payment proccess']

export function utilOrderWasCreatedWithYappy(order: OrderModel): boolean {
  return order.paymentMode.toLowerCase() === 'yappy'
}

/** Whether the money has left the customer. Cards are always charged. */
export function utilOrderPaymentWasProccesed(order: MarketOrderModel): boolean {
  if (!utilOrderWasCreatedWithYappy(order)) return true
  const { orderDetails, paymentStatus } = order
  if (UtilApiVersion.isV3(order)) {
    return orderDetails?.payments?.initialPayment?.paymentStatus === EnumOrderPaymentStatus.captured
  }
  if (paymentStatus === EnumOrderPaymentStatus.canceled) return false
  return !unpaidReasons.some((reason) => orderDetails?.cancelledReason?.includes(reason))
}

/** Whether money that was paid with Yappy has to go back. */
export function utilShouldShowYappyWarning(order: MarketOrderModel): boolean {
  const isCancelled = isOrderCancelled(order.orderStatus)
  return isCancelled && utilOrderWasCreatedWithYappy(order) && utilOrderPaymentWasProccesed(order)
}

/** Whether the customer bears what an order was charged. What was paid with Yappy is paid back later. */
export const isOrderCharged = (order: OrderModel): boolean =>
  !isOrderCancelled(order.orderStatus) || ('paymentStatus' in order && utilShouldShowYappyWarning(order))
