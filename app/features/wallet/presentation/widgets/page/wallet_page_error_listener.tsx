import { translate } from '@/app/core/localization/translate'
import { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { openDebtDetails } from '@/app/features/debt/utils/open_debt_details'
import { UtilDebtErrorMessages } from '@/app/features/debt/utils/util_debt_error_messages'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import {
  WalletStateCardDuplicatedError,
  WalletStateDebtError,
  WalletStateError,
  WalletStateHasOrderInProgressError,
  type WalletState,
} from '../../cubit/wallet_state'

/** Tells why a card could not be deleted, or that it is there already. What a form can't save it tells itself. */
export function walletPageErrorListener(state: WalletState): void {
  if (state instanceof WalletStateDebtError) return tellOfDebt(state.amount)
  if (state instanceof WalletStateHasOrderInProgressError) {
    return utilOrderErrorMessage({
      title: translate('delete_payment_method_in_use_title'),
      body: translate('delete_payment_method_in_use_body'),
      btnName: translate('undestood'),
    })
  }
  if (state instanceof WalletStateCardDuplicatedError)
    return utilOrderErrorMessage({ body: translate('card_form_error_body') })
  if (state instanceof WalletStateError && !state.fromForm) utilOrderErrorMessage({ body: translate('erro_add_card') })
}

function tellOfDebt(debt: number): void {
  const amount = debt.toFixed(2)
  const contentText = translate('delete_payment_method_debt', { amount })
  void utilShowAlertDialog((close) => {
    const pay = () => {
      close()
      openDebtDetails(EnumCancelDebtFrom.wallet, debt)
    }
    return UtilDebtErrorMessages.payDebtWidget(amount, pay, close, { contentText })
  })
}
