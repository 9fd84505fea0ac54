import type { ReactNode } from 'react'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './search_home_hint.module.css'

/** A few words beside a magnifying glass of this colour. */
export function SearchHomeHint({ color, children }: { color: string; children: ReactNode }) {
  return (
    <div className={styles.hint} role="status">
      <Icon icon={AppIcons.search} size={28} color={color} />
      <div className="grow">{children}</div>
    </div>
  )
}
