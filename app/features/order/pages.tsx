import { lazyPage } from '@/app/core/routes/lazy_page'
import type { PageArguments, Route } from '@/app/core/routes/route'
import type { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import type { MetadataApiVersion } from '@/app/utils/calls/util_api_version'
import type { OrderModel } from './data/models/order_model'
import type { EnumOrderStatus } from './enums/enum_order_status'
import type { EnumOrderType } from './enums/enum_order_type'
import { MarketOrderPageComeFromEnum } from './enums/market_order_page_come_from_enum'

export const OrderPage = lazyPage(() => import('./presentation/pages/order_page'))
const OrderRouteDetailsPage = lazyPage(() => import('./presentation/pages/order_route_details_page'))

/** Where the customer comes from, and what is known of the order before its page has fetched it. */
interface OrderPageExtra {
  readonly enum: MarketOrderPageComeFromEnum
  /** As another screen or an answer has it. */
  readonly order?: OrderModel
  readonly current_state?: EnumOrderStatus
  readonly order_type?: EnumOrderType
  readonly api_version?: MetadataApiVersion['apiVersion']
  /** Where a debt has stopped the customer, if this order is all they owe. */
  readonly cancel_debt_from?: EnumCancelDebtFrom
}

declare module '@/app/core/routes/route' {
  interface PageExtras {
    [order: `/order/${string}`]: OrderPageExtra | undefined
    '/details_route': { title: string; subTitle: string; bodyText: string }
  }
}

export const pages: readonly Route[] = [
  {
    path: '/order/:orderId',
    kind: 'slide_up_page',
    build: ({ path: { orderId = '' }, extra }: PageArguments<`/order/${string}`>) => (
      <OrderPage
        comesFrom={extra?.enum ?? MarketOrderPageComeFromEnum.others}
        returnWhenPaid={extra?.cancel_debt_from}
        order={extra?.order}
        known={{
          orderId,
          currentState: extra?.current_state,
          orderType: extra?.order_type,
          apiVersion: extra?.api_version,
        }}
      />
    ),
  },
  {
    path: '/details_route',
    build: ({ extra }: PageArguments<'/details_route'>) => <OrderRouteDetailsPage {...extra} />,
  },
]
