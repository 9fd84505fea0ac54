import { useEffect, type CSSProperties, type ReactNode } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { translate } from '@/app/core/localization/translate'
import { AppLockedCubit } from '@/app/features/app_lock/presentation/cubit/app_locked_cubit'
import { isLockedBy } from '@/app/features/app_lock/presentation/cubit/app_locked_state'
import { explainLock } from '@/app/features/app_lock/utils/explain_lock'
import closeLock from '@/assets/icons/close-lock.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './shared_internet_message_provider.module.css'

interface SharedInternetMessageProviderProps {
  children: ReactNode
  /** Tells while nothing can be ordered from merchants. */
  showLockBanner?: boolean
  /** Where the lock's banner has its place. */
  page?: 'home' | 'checkout' | 'cartdetails' | 'other'
}

/** Tells, at the lower edge of a page, that the phone is offline or that nothing can be ordered. */
export function SharedInternetMessageProvider({
  children,
  showLockBanner = false,
  page = 'other',
}: SharedInternetMessageProviderProps) {
  return (
    <>
      {children}
      {showLockBanner && <LockBanner page={page} />}
      <InternetBanner />
    </>
  )
}

function InternetBanner() {
  const internet = useCubit(InternetCubit)
  const isUnknown = useCubitState(InternetCubit, ({ checkConnection }) => checkConnection)
  const isShown = useCubitState(InternetCubit, ({ hasConnection, showWidget }) => !hasConnection && showWidget)
  useEffect(() => {
    if (isUnknown) void internet.changeState()
  }, [internet, isUnknown])

  return (
    <div className={styles.slot} role="status">
      {isShown && (
        <div className={styles.banner} data-is="offline">
          <Icon icon={AppIcons.warning} size={35} />
          {translate('no_connection_banner')}
        </div>
      )}
    </div>
  )
}

/** How much higher than the offline banner it stands, in px. */
const heights = { home: 0, checkout: 0, cartdetails: 5, other: 10 }

function LockBanner({ page }: { page: keyof typeof heights }) {
  const appLocked = useCubit(AppLockedCubit)
  const isMarketLocked = useCubitState(AppLockedCubit, (state) => isLockedBy(state, 'application-market'))
  const isAllLocked = useCubitState(AppLockedCubit, (state) => isLockedBy(state, 'application-market-courier'))
  const height = page === 'other' && isAllLocked ? 0 : heights[page]
  return (
    <div className={styles.slot} role="status" data-page={page} style={{ '--height': `${height}px` } as CSSProperties}>
      {(isMarketLocked || isAllLocked) && (
        <button className={`filled ${styles.banner}`} data-is="locked" onClick={() => explainLock(appLocked)}>
          <TintedImage src={closeLock} color="#ffd789" width={27} height={27} />
          {translate('app_lock_subtitle')}
        </button>
      )}
    </div>
  )
}
