import { translate } from '@/app/core/localization/translate'
import { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { payDebtWidget } from '@/app/features/debt/utils/pay_debt_widget'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import type { WalletState } from '../../cubit/wallet_state'

/** Tells why a card could not be deleted. */
export function explainWhyItStays(state: WalletState): void {
  if (state.status === 'in_debt') {
    const contentText = translate('delete_payment_method_debt', { amount: state.amount.toFixed(2) })
    return payDebtWidget(state.amount, EnumCancelDebtFrom.wallet, { contentText })
  }
  if (state.status === 'in_use') {
    return utilOrderErrorMessage({
      title: translate('delete_payment_method_in_use_title'),
      body: translate('delete_payment_method_in_use_body'),
      btnName: translate('undestood'),
    })
  }
  if (state.status === 'not_deleted') utilOrderErrorMessage({ body: translate('erro_add_card') })
}
