import type { ReactNode } from 'react'
import styles from './shared_container_radius.module.css'

interface SharedContainerRadiusProps {
  outerColor: string
  innerColor: string
  children: ReactNode
}

/** A panel with round upper corners, on the ground of what lies above it. */
export function SharedContainerRadius({ outerColor, innerColor, children }: SharedContainerRadiusProps) {
  return (
    <div className={styles.container} style={{ backgroundColor: outerColor }}>
      <div className={styles.panel} style={{ backgroundColor: innerColor }}>
        {children}
      </div>
    </div>
  )
}
