import { translate } from '@/app/core/localization/translate'
import styles from './spinner.module.css'

interface SpinnerProps {
  size?: number
  stroke?: number
  /** That of the text around it, if not given. */
  color?: string
}

/** Something is being done, and it will not take long. */
export function Spinner({ size = 20, stroke = 1.7, color }: SpinnerProps) {
  return (
    <span
      role="img"
      aria-label={translate('loading')}
      className={styles.spinner}
      style={{ width: size, height: size, borderWidth: stroke, color }}
    />
  )
}
