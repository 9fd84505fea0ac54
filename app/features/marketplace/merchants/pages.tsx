import { lazyPage } from '@/app/core/routes/lazy_page'
import type { PageArguments, Route } from '@/app/core/routes/route'
import type { MerchantPairCategoryItems } from './data/models/merchant_pair_category_items'

const MerchantDetailsPage = lazyPage(() => import('./presentation/pages/merchant_details_page'), { isNext: true })
const MerchantDetailsSearchPage = lazyPage(() => import('./presentation/pages/merchant_details_search_page'))
const MerchantListCorporatePage = lazyPage(() => import('./presentation/pages/merchant_list_corporate_page'))
const MerchantListByCorporateItemsPage = lazyPage(
  () => import('./presentation/pages/merchant_list_by_corporate_items_page'),
)
const MerchantListPromotionsPage = lazyPage(() => import('./presentation/pages/merchant_list_promotions_page'))

declare module '@/app/core/routes/route' {
  interface PageExtras {
    /** The catalogue to search, and the name of the merchant's business type. */
    '/merchant_details/search': { listCategory: readonly MerchantPairCategoryItems[]; businessType: string }
  }
}

export const pages: readonly Route[] = [
  {
    path: '/merchant_details',
    build: () => <MerchantDetailsPage />,
    children: [
      {
        path: 'search',
        build: ({ extra }: PageArguments<'/merchant_details/search'>) => <MerchantDetailsSearchPage {...extra} />,
      },
    ],
  },
  {
    path: '/merchant_list',
    build: () => null,
    children: [
      {
        path: 'corporate/:corporateId',
        build: ({ path: { corporateId = '' } }) => <MerchantListCorporatePage corporateId={corporateId} />,
      },
      { path: 'corporate', build: () => <MerchantListByCorporateItemsPage /> },
      { path: 'promotions', build: () => <MerchantListPromotionsPage /> },
    ],
  },
]
