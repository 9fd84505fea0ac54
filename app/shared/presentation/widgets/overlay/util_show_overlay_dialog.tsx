import type { ReactNode } from 'react'
import { useBackGuard } from '@/app/core/routes/back_guard'
import type { Close } from '@/app/core/routes/page_stack'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'

/** Covers the whole screen. The system back uncovers it, a tap does not. */
export function utilShowOverlayDialog(content: (close: Close) => ReactNode, barrierColor: string): Promise<void> {
  return utilShowAlertDialog((close) => <ClosesOnBack close={close}>{content(close)}</ClosesOnBack>, {
    customBarrierColor: barrierColor,
  })
}

/** For dialogs that a tap beside must not close. */
export function ClosesOnBack({ close, children }: { close: Close; children: ReactNode }) {
  useBackGuard(close)
  return children
}
