import type { ReactNode } from 'react'
import { AppIconSearch } from '@/zuvi_ds/elements/header/app_icon_search'
import styles from './app_search_filter_custom.module.css'

interface AppSearchFilterCustomProps {
  hintText: string
  iconColor: string
  onTapSearch: () => void
  filterButton?: ReactNode
  /** Without it there is no filter button. */
  onTapFilter?: () => void
}

/** Looks like a search field and opens the real one. */
export function AppSearchFilterCustom({
  hintText,
  iconColor,
  onTapSearch,
  filterButton,
  onTapFilter,
}: AppSearchFilterCustomProps) {
  return (
    <div className={`filled ${styles.field}`}>
      <AppIconSearch color={iconColor} />
      <button className={`${styles.hint} grow one`} onClick={onTapSearch}>
        {hintText}
      </button>
      {onTapFilter && (
        <button className={styles.filter} onClick={onTapFilter}>
          {filterButton}
        </button>
      )}
    </div>
  )
}
