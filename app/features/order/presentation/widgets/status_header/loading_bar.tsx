import type { ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import styles from './loading_bar.module.css'
import { LoadingLinearBar, type LoadingLinearBarProps } from './loading_linear_bar'

interface LoadingBarProps extends LoadingLinearBarProps {
  title: string
  subtitle?: string
  /** Says beside the title that something is still to be paid. */
  hasDebt?: boolean
  /** Stands at the end of the title. */
  rating?: ReactNode
}

/** What happens to an order now, and how far it is. */
export function LoadingBar({ title, subtitle, hasDebt = false, rating, ...bar }: LoadingBarProps) {
  return (
    <header className={styles.header}>
      <h2 aria-live="polite">
        {title}
        {hasDebt && <small>{translate('with_debt')}</small>}
      </h2>
      {rating}
      {subtitle && <p className="one">{subtitle}</p>}
      <LoadingLinearBar {...bar} />
    </header>
  )
}
