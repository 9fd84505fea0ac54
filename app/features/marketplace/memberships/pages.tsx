import { lazyPage } from '@/app/core/routes/lazy_page'
import type { PageArguments, Route } from '@/app/core/routes/route'
import type { ClubPage } from './presentation/pages/webview_price_smart_page'

const InfoMembershipPage = lazyPage(() => import('./presentation/pages/info_membership_page'))
const WebviewPriceSmartPage = lazyPage(() => import('./presentation/pages/webview_price_smart_page'))
const AllMerchantListCorporatePage = lazyPage(() => import('./presentation/pages/all_merchant_list_corporate_page'))

declare module '@/app/core/routes/route' {
  interface PageExtras {
    '/profile/pricesmart_webpage': ClubPage
  }
}

export const pages: readonly Route[] = [
  { path: '/profile/pricesmart_membership', build: () => <InfoMembershipPage /> },
  {
    path: '/profile/pricesmart_webpage',
    build: ({ extra }: PageArguments<'/profile/pricesmart_webpage'>) => <WebviewPriceSmartPage {...extra} />,
  },
  {
    path: '/merchant_list/allcorporate/:corporateId',
    build: ({ path: { corporateId = '' } }) => <AllMerchantListCorporatePage corporateId={corporateId} />,
  },
]
