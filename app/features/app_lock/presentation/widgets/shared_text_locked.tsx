import { use, useEffect, useState } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { TitleIdContext } from '@/app/core/routes/title_id'
import lock from '@/assets/images/lock_state_app.png'
import { AppLockedCubit } from '../cubit/app_locked_cubit'
import { FooterLockWidget } from './footer_lock_widget'
import { HomeRefreshButton } from './home_refresh_button'
import styles from './shared_text_locked.module.css'

/** Covers the app while the whole service is down. */
export function SharedTextLocked() {
  const appLocked = useCubit(AppLockedCubit)
  const titleId = use(TitleIdContext)
  const [loading, setLoading] = useState(false)
  useEffect(() => {
    if (!loading) return
    const timer = setTimeout(() => setLoading(false), 2000)
    return () => clearTimeout(timer)
  }, [loading])

  const refresh = () => {
    setLoading(true)
    void appLocked.checkIfAppisDown()
  }
  return (
    <div className={styles.sheet} data-biz="home">
      <div className={styles.message}>
        <img src={lock} height={120} alt="" />
        <h1 id={titleId} className={styles.title}>
          {translate('app_lock_title')}
        </h1>
        <p className={styles.text}>{translate('app_lock_description')}</p>
        <HomeRefreshButton loading={loading} onTap={refresh} />
      </div>
      <FooterLockWidget />
    </div>
  )
}
