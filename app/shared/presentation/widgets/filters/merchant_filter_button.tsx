import { translate } from '@/app/core/localization/translate'
import styles from './merchant_filter_button.module.css'

/** Applies what was chosen in a filter sheet, and stays in sight at its end. Without an action it is disabled. */
export function MerchantFilterButton({ onTap }: { onTap?: () => void }) {
  return (
    <div className={styles.strip}>
      <button className={`pill ${styles.button}`} disabled={!onTap} onClick={onTap}>
        {translate('apply')}
      </button>
    </div>
  )
}
