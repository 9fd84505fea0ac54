import type { MarketOrderModel } from '../../../data/models/market_order_model'
import { isOrderInACompletedState } from '../../../enums/enum_order_status'
import { utilOrderWasCreatedWithYappy } from '../../../utils/util_order_payment'

/** Whether the courier may still change an order, and with it what it costs. */
export function mayTotalVary(order: MarketOrderModel): boolean {
  const isAdjustable = order.merchant?.settings?.driverOrderAdjustment ?? false
  return isAdjustable && !isOrderInACompletedState(order.orderStatus) && !utilOrderWasCreatedWithYappy(order)
}
