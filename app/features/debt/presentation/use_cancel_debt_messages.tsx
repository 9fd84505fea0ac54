import { useState } from 'react'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { ZuviRouter } from '@/app/core/routes/router'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import type { EnumCancelDebtFrom } from '../enums/enum_cancel_debt_from'
import type { EnumListenDebtFrom } from '../enums/enum_listen_debt_from'
import { returnFromDebts } from '../utils/return_from_debts'
import { UtilDebtErrorMessages } from '../utils/util_debt_error_messages'
import { CancelDebtCubit } from './cubit/cancel_debt_cubit'
import { showDebtCreditCardBottomSheet } from './widgets/debt_credit_card_bottom_sheet'

interface CancelDebtMessagesOptions {
  /** The page that uses this; the payments of others are none of its business. */
  listenDebtFrom: EnumListenDebtFrom
  cancelDebtFrom: EnumCancelDebtFrom
  onOutcome?: () => void
}

/** Tells how a payment of debts has ended that was started on a page, once nothing lies over the page any more. */
export function useCancelDebtMessages({ listenDebtFrom, cancelDebtFrom, onOutcome }: CancelDebtMessagesOptions): void {
  const cancelDebt = useCubit(CancelDebtCubit)
  const [path] = useState(() => ZuviRouter.actualPath())

  useCubitListener(CancelDebtCubit, (state) => {
    if (cancelDebt.listenDebtFrom !== listenDebtFrom) return
    if (state.status === 'initial' || state.status === 'loading') return
    // Only questions and sheets are in the way, not pages that the customer has opened meanwhile.
    if (ZuviRouter.actualPath() === path) ZuviRouter.popUntil(path, { validateActualPath: true })
    onOutcome?.()
    if (state.status === 'card_refused') {
      const { title, content, retryWithCard } = state
      return showDebtCreditCardBottomSheet({ title, content, onPay: retryWithCard })
    }
    void utilShowAlertDialog((close) => {
      if (state.status === 'paid_before') return UtilDebtErrorMessages.debtAlreadyPay(state.amount, close)
      if (state.status === 'paid_in_part')
        return UtilDebtErrorMessages.debtParciallyPaid(state.pendingDebt, state.paidDebt, close)
      if (state.status !== 'paid') return UtilDebtErrorMessages.v3GenericError(close)
      return UtilDebtErrorMessages.success(state.amount, () => {
        close()
        if (state.returnToOrigin) returnFromDebts(cancelDebtFrom)
      })
    })
  })
}
