import type { ReactNode } from 'react'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import styles from './login_sheet.module.css'
import { LoginSupportWidget } from './login_support_widget'

interface LoginSheetProps {
  /** Offers help at the lower end: always, never, or only where the screen is high. */
  showSupport: 'always' | 'never' | 'high'
  children: ReactNode
}

/** What the sheets that sign customers in and up have in common. */
export function LoginSheet({ showSupport, children }: LoginSheetProps) {
  return (
    <SharedInternetMessageProvider>
      <div className={styles.sheet} data-biz="home">
        {children}
        {showSupport !== 'never' && (
          <div className={styles.support} data-support={showSupport}>
            <LoginSupportWidget />
          </div>
        )}
      </div>
    </SharedInternetMessageProvider>
  )
}
