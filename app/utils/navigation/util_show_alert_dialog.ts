import type { ReactNode } from 'react'
import type { Close } from '@/app/core/routes/page_stack'
import { ZuviRouter } from '@/app/core/routes/router'

export interface AlertDialogOptions {
  customBarrierColor?: string
  isDismissible?: boolean
  /** Whether nothing may pass it, not even a link from outside. */
  isGate?: boolean
}

/** Asks or tells something that customers must answer: unless it is dismissible, only its own buttons close it. */
export function utilShowAlertDialog<T = void>(
  content: (close: Close<T>) => ReactNode,
  { customBarrierColor, isDismissible = false, isGate }: AlertDialogOptions = {},
): Promise<T | undefined> {
  return ZuviRouter.router.show(content, { kind: 'dialog', isDismissible, isGate, barrierColor: customBarrierColor })
}
