import type { ReactNode } from 'react'
import styles from './shared_search_avatar_text.module.css'

/** The ring around the letter of a point. */
export function SharedSearchAvatarText({ color, children }: { color: string; children: ReactNode }) {
  return (
    <span className={styles.avatar} style={{ borderColor: color }}>
      {children}
    </span>
  )
}
