import type { ReactNode } from 'react'
import { SharedHeader } from '@/app/shared/presentation/widgets/header/shared_header'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import styles from './location_page_frame.module.css'

interface LocationPageFrameProps {
  title: string
  onBack: () => void
  children: ReactNode
}

/** Addresses speak in quiet blue. */
const band = ['#6a9eb8', '#6a9eb8', '#6a9eb8'] as const

/** What all pages about places have in common. */
export function LocationPageFrame({ title, onBack, children }: LocationPageFrameProps) {
  return (
    <div className={styles.frame} data-biz="home">
      <SharedInternetMessageProvider>
        <SharedHeader title={title} onBack={onBack} gradientColors={band} contentColor="#f6f6fb">
          {children}
        </SharedHeader>
      </SharedInternetMessageProvider>
    </div>
  )
}
