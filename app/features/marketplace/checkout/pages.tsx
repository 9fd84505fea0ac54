import { lazyPage } from '@/app/core/routes/lazy_page'
import type { PageArguments, Route } from '@/app/core/routes/route'

const MarketCheckoutPage = lazyPage(() => import('./presentation/pages/market_checkout_page'))
const YappyPage = lazyPage(() => import('./presentation/pages/yappy_page'))

declare module '@/app/core/routes/route' {
  interface PageExtras {
    /** The order to pay, where that is done, and the addresses with which it ends. */
    '/market_checkout/yappy': { id: string; url: string; cancel_url: string; sucess_url: string }
  }
}

export const pages: readonly Route[] = [
  {
    path: '/market_checkout',
    build: () => <MarketCheckoutPage />,
    children: [
      {
        path: 'yappy',
        build: ({ extra: { id, url, cancel_url, sucess_url } }: PageArguments<'/market_checkout/yappy'>) => (
          <YappyPage id={id} url={url} cancelUrl={cancel_url} successUrl={sucess_url} />
        ),
      },
    ],
  },
]
