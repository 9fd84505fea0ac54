import { lazyPage } from '@/app/core/routes/lazy_page'
import type { Route } from '@/app/core/routes/route'

const WalletPage = lazyPage(() => import('./presentation/pages/wallet_page'))

export const pages: readonly Route[] = [{ path: '/profile/wallet', build: () => <WalletPage /> }]
