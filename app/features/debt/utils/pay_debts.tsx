import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { untilTold } from '@/app/shared/presentation/widgets/overlay/until_told'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import type { EnumCancelDebtFrom } from '../enums/enum_cancel_debt_from'
import { CancelDebtCubit } from '../presentation/cubit/cancel_debt_cubit'
import { showDebtCreditCardBottomSheet } from '../presentation/widgets/debt_credit_card_bottom_sheet'
import { returnFromDebts } from './return_from_debts'
import { UtilDebtErrorMessages } from './util_debt_error_messages'

interface PaymentOptions {
  /** The default one, if not given. */
  card?: CardResponseModel
  /** Where the customer goes on once nothing more is owed. */
  cancelDebtFrom?: EnumCancelDebtFrom
}

/** Runs a payment of `CancelDebtCubit`, and tells what has become of it, wherever the customer is by then. */
export function payDebts(
  pay: (card?: CardResponseModel) => Promise<void>,
  { card, cancelDebtFrom }: PaymentOptions = {},
): Promise<void> {
  return untilTold(async () => {
    await pay(card)
    const { state } = injector.get(CancelDebtCubit)
    if (state.status === 'initial' || state.status === 'loading') return
    if (state.status === 'card_refused') {
      const { title, content } = state
      return showDebtCreditCardBottomSheet({
        title,
        content,
        onPay: (other) => void payDebts(pay, { card: other, cancelDebtFrom }),
      })
    }
    void utilShowAlertDialog((close) => {
      if (state.status === 'paid_before') return UtilDebtErrorMessages.debtAlreadyPay(state.amount, close)
      if (state.status === 'changed') return UtilDebtErrorMessages.changed(state.amount, close)
      if (state.status === 'paid_in_part')
        return UtilDebtErrorMessages.debtParciallyPaid(state.pendingDebt, state.paidDebt, close)
      if (state.status === 'unknown')
        return UtilDebtErrorMessages.v3GenericError(close, translate('debt_payment_unknown'))
      if (state.status !== 'paid') return UtilDebtErrorMessages.v3GenericError(close)
      return UtilDebtErrorMessages.success(state.amount, () => {
        close()
        // A link may have led elsewhere meanwhile.
        const isAmongDebts = ZuviRouter.actualPath() === '/debt_details'
        if (state.returnToOrigin && cancelDebtFrom && isAmongDebts) returnFromDebts(cancelDebtFrom)
      })
    })
  })
}
