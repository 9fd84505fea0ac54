import type { ReactNode } from 'react'
import { SharedErrorModalWithLoadableButton } from '@/app/shared/presentation/widgets/dialogs/shared_error_modal_with_loadable_button'
import { utiListReplaces, utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import exclamationError from '@/assets/images/exclamation_error.png'

interface PayDebtOptions {
  contentText?: string
  ptitle?: string
  widgetSecondBtn?: ReactNode
}

/** What customers are told about their debts, as cards for `utilShowAlertDialog`. */
export const UtilDebtErrorMessages = {
  /** A debt stands in the way. */
  payDebtWidget(
    amount: string,
    onPay: () => void,
    onCancel: () => void,
    { contentText, ptitle = utilGetSettingsMessage('debt_pending_error_title'), widgetSecondBtn }: PayDebtOptions = {},
  ): ReactNode {
    const content = contentText ?? withAmount('debt_pending_error_content', { '{amount}': amount })
    return (
      <SharedErrorModalWithLoadableButton
        title={ptitle}
        richBody={content}
        image={exclamationError}
        btnName={utilGetSettingsMessage('debt_pending_error_debt_button')}
        btnColor="var(--error)"
        onPressed={onPay}
        secondBtnKey="route_delete_point_cancel"
        onPressedSecondBtn={onCancel}
        widgetSecondBtn={widgetSecondBtn}
      />
    )
  },
}

/** A text of the settings with its amounts, each with two decimals if it is a number. */
function withAmount(key: string, amounts: Record<string, string>): string {
  const replaces = Object.entries(amounts).map(([keyReplace, amount]) => ({
    keyReplace,
    replace: Number.isNaN(Number(amount)) ? amount : Number(amount).toFixed(2),
  }))
  return utiListReplaces(replaces, utilGetSettingsMessage(key))
}
