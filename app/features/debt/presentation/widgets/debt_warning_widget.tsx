import type { ReactNode } from 'react'
import warning from '@/assets/icons/warning-outline.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './debt_warning_widget.module.css'

interface DebtWarningWidgetProps {
  children: ReactNode
  /** Tells of what will happen, not of what is owed. */
  isCaution?: boolean
}

/** Says in a box what the customer has to know about what they owe. */
export function DebtWarningWidget({ children, isCaution = false }: DebtWarningWidgetProps) {
  return (
    <div className={styles.box} data-is-caution={isCaution}>
      <TintedImage src={warning} color="currentColor" width={20} height={20} />
      {children}
    </div>
  )
}
