import type { ReactNode } from 'react'
import styles from './footer_order_widget.module.css'

/** The white bar at the foot of an order. */
export function FooterOrderWidget({ children }: { children: ReactNode }) {
  return <footer className={styles.bar}>{children}</footer>
}
