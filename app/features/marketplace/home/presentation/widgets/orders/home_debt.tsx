import { Suspense } from 'react'
import { lazyPage } from '@/app/core/routes/lazy_page'
import { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { LoadingDebt } from '@/app/features/debt/presentation/widgets/loading_debt'
import { useSignedIn } from '@/app/utils/hooks/use_signed_in'
import { homeStands } from '@/app/utils/time/home_stands'
import styles from './home_debt.module.css'

const DebtOverview = lazyPage(async () => {
  await homeStands
  return { default: (await import('@/app/features/debt/presentation/widgets/debt_overview')).DebtOverview }
})

/** Place for what the customer owes, if anything. It comes when home stands. */
export function HomeDebt() {
  const isSignedIn = useSignedIn()
  return (
    <div className={styles.debt}>
      {isSignedIn && (
        <Suspense fallback={<LoadingDebt />}>
          <DebtOverview cancelDebtFrom={EnumCancelDebtFrom.home} />
        </Suspense>
      )}
    </div>
  )
}
