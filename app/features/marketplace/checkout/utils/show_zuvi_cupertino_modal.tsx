import type { ReactNode } from 'react'
import { useBackGuard } from '@/app/core/routes/back_guard'
import type { Close } from '@/app/core/routes/page_stack'
import { ZuviRouter } from '@/app/core/routes/router'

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
