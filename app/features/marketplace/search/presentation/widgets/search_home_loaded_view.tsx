import { useState, type ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import styles from './search_home_loaded_view.module.css'

/** Merchants and items, one behind the other. Both keep their place. */
export function SearchHomeLoadedView({ merchants, items }: { merchants: ReactNode; items: ReactNode }) {
  const [selected, setSelected] = useState(0)
  const labels = [translate('search_home_merchants'), translate('search_home_items')]
  return (
    <div className={styles.column}>
      <div className={styles.tabs} role="tablist">
        {labels.map((label, index) => (
          <button key={label} role="tab" aria-selected={index === selected} onClick={() => setSelected(index)}>
            {label}
          </button>
        ))}
      </div>
      <div className={styles.views}>
        {[merchants, items].map((view, index) => (
          <div
            key={labels[index]}
            className={styles.view}
            role="tabpanel"
            aria-label={labels[index]}
            data-selected={index === selected}
          >
            {view}
          </div>
        ))}
      </div>
    </div>
  )
}
