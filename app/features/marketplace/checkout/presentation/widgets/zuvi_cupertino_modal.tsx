import type { ReactNode } from 'react'
import styles from './zuvi_cupertino_modal.module.css'

interface SharedZUVICupertinoModalProps {
  mainButton: ReactNode
  content: ReactNode
  cancelButton: ReactNode
}

/** A white card with its main button, and the way out below it. */
export function SharedZUVICupertinoModal({ mainButton, content, cancelButton }: SharedZUVICupertinoModalProps) {
  return (
    <div className={styles.modal}>
      <div className={styles.card}>
        <div className={styles.content}>{content}</div>
        {mainButton}
      </div>
      {cancelButton}
    </div>
  )
}
