import type { ReactNode } from 'react'
import { SharedHeader } from '@/app/shared/presentation/widgets/header/shared_header'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import styles from './location_page_frame.module.css'

interface LocationPageFrameProps {
  title: string
  onBack: () => void
  children: ReactNode
}

/** What all pages about places have in common. */
export function LocationPageFrame({ title, onBack, children }: LocationPageFrameProps) {
  return (
    <div className={styles.frame} data-biz="home">
      <SharedInternetMessageProvider>
        <SharedHeader title={title} onBack={onBack} contentColor="#f6f6fb">
          {children}
        </SharedHeader>
      </SharedInternetMessageProvider>
    </div>
  )
}
