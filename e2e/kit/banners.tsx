import { useState } from 'react'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { injector } from '@/app/core/DI/service_locator'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { AppLockRepositoryImpl } from '@/app/features/app_lock/data/repositories/app_lock_repository'
import { AppLockedCubit } from '@/app/features/app_lock/presentation/cubit/app_locked_cubit'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import styles from '../kit.module.css'

const offline = new InternetCubit({ check: () => Promise.resolve(false), listen: () => () => {} })

/** A small page of its own for what stands at the lower edge of pages. */
const page = { height: 120, transform: 'translate(0)', border: '1px solid var(--line)' }

export default function Banners() {
  const [locked] = useState(() => {
    const cubit = new AppLockedCubit(injector.get(AppLockRepositoryImpl))
    cubit.appLocked('application-market')
    return cubit
  })
  return (
    <div className={styles.column}>
      <div style={page}>
        <CubitProvider type={InternetCubit} value={offline}>
          <SharedInternetMessageProvider>Sin red</SharedInternetMessageProvider>
        </CubitProvider>
      </div>
      <div style={page}>
        <CubitProvider type={AppLockedCubit} value={locked}>
          <SharedInternetMessageProvider showLockBanner>Sin comercios</SharedInternetMessageProvider>
        </CubitProvider>
      </div>
    </div>
  )
}
