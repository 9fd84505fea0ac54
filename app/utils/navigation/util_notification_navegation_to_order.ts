import type { PageExtras } from '@/app/core/routes/route'
import { ZuviRouter } from '@/app/core/routes/router'
import { MarketOrderPageComeFromEnum } from '@/app/features/order/enums/market_order_page_come_from_enum'

export const locationOfOrder = (id: string) => `/order/${encodeURIComponent(id)}` as const

/** Whether the customer sees the order's page. */
export const isOrderInSight = (id: string): boolean => ZuviRouter.actualPath() === locationOfOrder(id)

/** Opens an order's page unless it is in sight. Resolves when the customer has left it. */
export async function utilNotificationNavegationToOrder(
  id: string,
  extra: PageExtras[`/order/${string}`] = { enum: MarketOrderPageComeFromEnum.profile },
): Promise<void> {
  if (!isOrderInSight(id)) await ZuviRouter.router.push(locationOfOrder(id), { extra })
}
