/*
 * Draws a footer with a back button, followed by whatever the caller passes in. It keeps no state:
 * `onBack` decides what a step back means, and the children decide when the way on is open.
 */
import type { ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './bottom_bar_shipping_details.module.css'

interface BottomBarShippingDetailsProps {
  onBack: () => void
  /** The button that leads on. */
  children: ReactNode
}

/** One step back, or one on. */
export function BottomBarShippingDetails({ onBack, children }: BottomBarShippingDetailsProps) {
  return (
    <footer className={styles.bar}>
      <button className={styles.back} aria-label={translate('back')} onClick={onBack}>
        <Icon icon={AppIcons.arrowBack} size={22} />
      </button>
      {children}
    </footer>
  )
}
