import { translate } from '@/app/core/localization/translate'
import styles from './clear_all_filters_button.module.css'

/** The first line of sheets that narrow or order a list. */
export function ClearAllFiltersButton({ onTap }: { onTap: () => void }) {
  return (
    <div className={styles.line}>
      {translate('filter_by')}
      <button className={styles.clear} onClick={onTap}>
        {translate('clear_all')}
      </button>
    </div>
  )
}
