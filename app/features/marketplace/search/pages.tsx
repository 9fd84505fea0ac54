import { lazyPage } from '@/app/core/routes/lazy_page'
import type { PageArguments, Route } from '@/app/core/routes/route'

const SearchHomePage = lazyPage(() => import('./presentation/pages/search_home_page'), { isNext: true })

declare module '@/app/core/routes/route' {
  interface PageExtras {
    /** Without a business type, the page searches in all. */
    '/search_home': { businessTypeId: string | undefined } | undefined
  }
}

export const pages: readonly Route[] = [
  {
    path: '/search_home',
    build: ({ extra }: PageArguments<'/search_home'>) => <SearchHomePage businessTypeId={extra?.businessTypeId} />,
  },
]
