import { lazyPage } from '@/app/core/routes/lazy_page'
import type { Route } from '@/app/core/routes/route'

export const FirstTimePage = lazyPage(() => import('./presentation/pages/first_time_page'))

export const pages: readonly Route[] = [{ path: '/firstime', build: () => <FirstTimePage /> }]
