import { translate } from '@/app/core/localization/translate'
import filters from '@/assets/images/filtro.svg'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './filter_button.module.css'

/** The sign of filters and how many of them are in force. Whoever places it handles the taps. */
export function FilterButton({ count, color = 'var(--ink-search)' }: { count: number; color?: string }) {
  return (
    <span className={styles.sign}>
      <TintedImage src={filters} color={color} width={20} height={20} label={translate('filter')} />
      {count > 0 && <span className={styles.count}>{count}</span>}
    </span>
  )
}
