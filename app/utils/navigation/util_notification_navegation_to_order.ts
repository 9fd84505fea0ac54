import type { PageExtras } from '@/app/core/routes/route'
import { ZuviRouter } from '@/app/core/routes/router'
import { MarketOrderPageComeFromEnum } from '@/app/features/order/enums/market_order_page_come_from_enum'

/** Opens an order's page unless it is in sight. Resolves when the customer has left it. */
export async function utilNotificationNavegationToOrder(
  id: string,
  extra: PageExtras[`/order/${string}`] = { enum: MarketOrderPageComeFromEnum.profile },
): Promise<void> {
  const location = `/order/${encodeURIComponent(id)}` as const
  if (ZuviRouter.actualPath() !== location) await ZuviRouter.router.push(location, { extra })
}
