import type { ReactNode } from 'react'
import { useBackGuard } from '@/app/core/routes/back_guard'
import type { Close } from '@/app/core/routes/page_stack'
import { ZuviRouter } from '@/app/core/routes/router'
import styles from './zuvi_cupertino_modal.module.css'

/** Opens a sheet without a ground of its own. A pull and a tap beside close it, the system back doesn't. */
export function showZuviCupertinoModal(modal: (close: Close) => ReactNode): void {
  void ZuviRouter.router.show<void>((close) => <IgnoresBack>{modal(close)}</IgnoresBack>, {
    kind: 'sheet',
    barrierColor: 'rgb(65 84 101 / 80%)',
  })
}

function IgnoresBack({ children }: { children: ReactNode }) {
  useBackGuard(() => {})
  return children
}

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
