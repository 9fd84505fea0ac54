import type { ReactNode } from 'react'
import styles from '@/app/shared/presentation/widgets/lists/scroller.module.css'

/** Scrolls content in the panel of a home tab. */
export function PanelScroller({ children }: { children: ReactNode }) {
  return (
    <div className={styles.scroller}>
      <div className={styles.content}>{children}</div>
    </div>
  )
}
