import type { Route } from '@/app/core/routes/route'
import { SplashPage } from './presentation/pages/splash_page'

export const pages: readonly Route[] = [{ path: '/', build: () => <SplashPage /> }]
