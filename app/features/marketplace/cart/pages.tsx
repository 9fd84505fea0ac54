import { lazyPage } from '@/app/core/routes/lazy_page'
import type { Route } from '@/app/core/routes/route'

const CartDetailsPage = lazyPage(() => import('./presentation/pages/cart_details_page'))

export const pages: readonly Route[] = [{ path: '/cart_details', build: () => <CartDetailsPage /> }]
