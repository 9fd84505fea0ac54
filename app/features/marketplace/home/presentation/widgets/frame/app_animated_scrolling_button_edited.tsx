import type { ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import logo from '@/zuvi_ds/assets/images/zuvi_logo.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './app_animated_scrolling_button_edited.module.css'

interface AppAnimatedScrollingButtonEditedProps {
  isExpanded: boolean
  onTap: () => void
  /** Lies over the button. */
  children?: ReactNode
}

/** The floating button of the home page. It folds to its logo while the customer scrolls. */
export function AppAnimatedScrollingButtonEdited({
  isExpanded,
  onTap,
  children,
}: AppAnimatedScrollingButtonEditedProps) {
  return (
    <div className={`filled ${styles.place}`} data-is-expanded={isExpanded}>
      <button className={styles.button} onClick={onTap}>
        <span className={styles.logo}>
          <TintedImage src={logo} color="white" width={31} height={14} />
        </span>
        <span className={`one ${styles.label}`}>{translate('what_you_want')}</span>
      </button>
      {children}
    </div>
  )
}
