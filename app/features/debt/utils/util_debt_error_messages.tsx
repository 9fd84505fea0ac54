import type { ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import { SharedSheetCustomDialog } from '@/app/shared/presentation/widgets/dialogs/shared_sheet_custom_dialog'
import type { MessageKey } from '@/app/utils/calls/util_get_default_msg_key'
import { utiListReplaces, utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import { money } from '@/app/utils/text/money'
import exclamationAdd from '@/assets/images/exclamation_add.png'
import exclamationError from '@/assets/images/exclamation_error.png'
import success from '@/assets/images/success.png'

/** Tell how a payment of debts has ended, as cards for `utilShowAlertDialog`. */
export const UtilDebtErrorMessages = {
  success: (amount: number, onContinue: () => void): ReactNode => (
    <SharedSheetCustomDialog
      title={utilGetSettingsMessage('debt_success_title')}
      body={withAmounts('debt_success_content', { amount })}
      image={success}
      color="var(--success)"
      btnName={translate('debt_pay_success_cont')}
      onPressed={onContinue}
    />
  ),

  debtAlreadyPay: (amount: number, onContinue: () => void): ReactNode => (
    <SharedSheetCustomDialog
      title={utilGetSettingsMessage('debt_already_paid_title')}
      body={withAmounts('debt_already_paid_content', { amount })}
      image={success}
      color="var(--success)"
      btnName={translate('debt_pay_success_cont')}
      onPressed={onContinue}
    />
  ),

  changed: (amount: number, onContinue: () => void): ReactNode => (
    <SharedSheetCustomDialog
      title={translate('debt_changed_title')}
      body={translate('debt_changed_content', { amount: money(amount) })}
      image={exclamationAdd}
      btnName={translate('continue_button')}
      onPressed={onContinue}
    />
  ),

  debtParciallyPaid: (pendingDebt: number, paidDebt: number, onContinue: () => void): ReactNode => (
    <SharedSheetCustomDialog
      title={utilGetSettingsMessage('debt_parcially_paid_title')}
      body={withAmounts('debt_parcially_paid_content', { debt_paid: paidDebt, debt: pendingDebt })}
      image={exclamationAdd}
      btnName={translate('continue_button')}
      onPressed={onContinue}
      secondBtnName={translate('error_msg_button')}
      onPressedSecondBtn={() => void utilOpenWhatsappChat('')}
    />
  ),

  v3GenericError: (onBack: () => void, body = utilGetSettingsMessage('v3_debt_generic_error')): ReactNode => (
    <SharedSheetCustomDialog
      title={translate('something_went_wrong')}
      body={body}
      image={exclamationError}
      color="var(--error)"
      btnName={translate('error_msg_button')}
      onPressed={() => {
        onBack()
        void utilOpenWhatsappChat('')
      }}
      secondBtnName={translate('btn_back_name')}
      onPressedSecondBtn={onBack}
    />
  ),
}

/** A text of the settings, with two decimals for each amount that its braces name. */
export function withAmounts(key: MessageKey, amounts: Record<string, number>): string {
  const replaces = Object.entries(amounts).map(([name, amount]) => ({
    keyReplace: `{${name}}`,
    replace: amount.toFixed(2),
  }))
  return utiListReplaces(replaces, utilGetSettingsMessage(key))
}
