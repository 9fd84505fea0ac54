import type { ReactNode } from 'react'
import styles from './app_zoom.module.css'

/** Lets what it holds grow into its place. */
export function AppZoomIn({ children }: { children: ReactNode }) {
  return <span className={styles.zoom}>{children}</span>
}
