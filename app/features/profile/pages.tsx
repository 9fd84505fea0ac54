import { lazyPage } from '@/app/core/routes/lazy_page'
import type { PageArguments, Route } from '@/app/core/routes/route'
import type { PlaceWanted } from '@/app/features/location/pages'

const ProfilePage = lazyPage(() => import('./presentation/pages/profile_page'))
const FavoriteLocationsPage = lazyPage(() => import('./presentation/pages/favorite_locations_page'))
const FavoriteLocationsFormPage = lazyPage(() => import('./presentation/pages/favorite_locations_form_page'))
const OrderHistoryPageWidget = lazyPage(
  () => import('@/app/features/order/presentation/pages/order_history_page_widget'),
)
const AboutZuviPage = lazyPage(() => import('./presentation/pages/about_zuvi_page'))
const TermsWidget = lazyPage(() => import('./presentation/pages/terms_widget'))

declare module '@/app/core/routes/route' {
  interface PageExtras {
    '/profile/favorite_locations/form': Required<PlaceWanted>
  }
}

export const pages: readonly Route[] = [
  {
    path: '/profile',
    build: () => <ProfilePage />,
    children: [
      { path: 'favorite_locations', build: () => <FavoriteLocationsPage /> },
      {
        path: 'favorite_locations/form',
        kind: 'slide_up_page',
        build: ({ extra }: PageArguments<'/profile/favorite_locations/form'>) => (
          <FavoriteLocationsFormPage origin={extra.enum} form={extra.form} />
        ),
      },
      { path: 'order_history', build: () => <OrderHistoryPageWidget /> },
      { path: 'about_zuvi', build: () => <AboutZuviPage /> },
      { path: 'terms', build: () => <TermsWidget /> },
    ],
  },
]
