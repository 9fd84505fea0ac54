import type { ReactNode } from 'react'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { BackButton } from '../header/back_button'
import styles from './merchant_list_scaffold.module.css'

interface MerchantListScaffoldProps {
  color: string
  title?: string
  /** In place of the title. */
  header?: ReactNode
  children: ReactNode
}

/** The frame of all pages that list merchants: a title on colour, and below it a white panel that holds the list. */
export function MerchantListScaffold({ color, title, header, children }: MerchantListScaffoldProps) {
  return (
    <SharedInternetMessageProvider>
      <div className={styles.page} style={{ backgroundColor: color }}>
        {header ?? (
          <header className={styles.header}>
            <BackButton size={28} />
            <h1 className="one">{title}</h1>
          </header>
        )}
        <main className={styles.body}>{children}</main>
      </div>
    </SharedInternetMessageProvider>
  )
}
