import type { PushedOrder } from '@/app/core/notification_handler/notifications_repository'
import type { PageExtras } from '@/app/core/routes/route'
import { ZuviRouter } from '@/app/core/routes/router'
import type { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { getEnumApisVersionFromJson } from '@/app/utils/calls/util_api_version'
import type { OrderModel } from '../data/models/order_model'
import { getStatusFromString } from '../enums/enum_order_status'
import { getEnumOrderTypeFromString } from '../enums/enum_order_type'
import { MarketOrderPageComeFromEnum } from '../enums/market_order_page_come_from_enum'

const locationOfOrder = (id: string) => `/order/${encodeURIComponent(id)}` as const

/** Whether the customer sees the order's page. */
export const isOrderInSight = (id: string): boolean => ZuviRouter.actualPath() === locationOfOrder(id)

/** Opens an order's page unless it is in sight. Resolves when the customer has left it. */
export async function utilNotificationNavegationToOrder(
  id: string,
  extra: PageExtras[`/order/${string}`] = { enum: MarketOrderPageComeFromEnum.profile },
): Promise<void> {
  if (!isOrderInSight(id)) await ZuviRouter.router.push(locationOfOrder(id), { extra })
}

/**
 * Opens an order's page, unless it is in sight, with what is known of it. Resolves when the customer has left it. Whoever
 * pays there what they owe goes back to `returnWhenPaid`.
 */
export function openOrder(
  order: OrderModel,
  from: MarketOrderPageComeFromEnum,
  returnWhenPaid?: EnumCancelDebtFrom,
): Promise<void> {
  return utilNotificationNavegationToOrder(order.id, { enum: from, order, cancel_debt_from: returnWhenPaid })
}

/** Opens the order whose news the customer has tapped. */
export function openPushedOrder({ _id, order_status = '', type = '', api_version }: PushedOrder): void {
  void utilNotificationNavegationToOrder(_id, {
    enum: MarketOrderPageComeFromEnum.profile,
    current_state: getStatusFromString(order_status),
    order_type: getEnumOrderTypeFromString(type),
    api_version: getEnumApisVersionFromJson(api_version),
  })
}
