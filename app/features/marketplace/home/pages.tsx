import { lazyPage } from '@/app/core/routes/lazy_page'
import type { PageArguments, Route } from '@/app/core/routes/route'
import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'

export const HomePage = lazyPage(() => import('./presentation/pages/home_page'))
const BannersMerchantListPage = lazyPage(() => import('./presentation/pages/banners_merchant_list_page'))

declare module '@/app/core/routes/route' {
  interface PageExtras {
    [banner: `/merchant_list/banner/${string}`]: Banners | undefined
  }
}

export const pages: readonly Route[] = [
  { path: '/home', kind: 'fade_page', build: () => <HomePage /> },
  {
    path: '/merchant_list/banner/:bannerId',
    build: ({ path: { bannerId = '' }, extra }: PageArguments<`/merchant_list/banner/${string}`>) => (
      <BannersMerchantListPage bannerId={bannerId} banner={extra} />
    ),
  },
]
