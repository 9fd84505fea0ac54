import { lazyPage } from '@/app/core/routes/lazy_page'
import type { PageArguments, Route } from '@/app/core/routes/route'
import { EnumCancelDebtFrom } from './enums/enum_cancel_debt_from'

const DebtDetailsPage = lazyPage(() => import('./presentation/pages/debt_details_page'))

declare module '@/app/core/routes/route' {
  interface PageExtras {
    '/debt_details': { cancelDebtFrom: EnumCancelDebtFrom; previousDebt?: number } | undefined
  }
}

export const pages: readonly Route[] = [
  {
    path: '/debt_details',
    build: ({ extra = { cancelDebtFrom: EnumCancelDebtFrom.home } }: PageArguments<'/debt_details'>) => (
      <DebtDetailsPage {...extra} />
    ),
  },
]
