import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SharedErrorModalWithLoadableButton } from '@/app/shared/presentation/widgets/dialogs/shared_error_modal_with_loadable_button'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import exclamationError from '@/assets/images/exclamation_error.png'
import { withAmounts } from '../../utils/util_debt_error_messages'
import { CancelDebtCubit } from '../cubit/cancel_debt_cubit'

/** Asks before the default card is charged, and stays until `onPay` has told how that ended. */
export function askToPayDebt(debt: 'details' | 'india', amount: number, onPay: () => Promise<void>): void {
  void utilShowAlertDialog((close) => <PayDebtDialog {...{ debt, amount, onPay, close }} />)
}

interface PayDebtDialogProps {
  debt: 'details' | 'india'
  amount: number
  onPay: () => Promise<void>
  close: () => void
}

function PayDebtDialog({ debt, amount, onPay, close }: PayDebtDialogProps) {
  const isPaying = useCubitState(CancelDebtCubit, ({ status }) => status === 'loading')
  return (
    <SharedErrorModalWithLoadableButton
      title={utilGetSettingsMessage(`debt_${debt}_confirm_dialog_title`)}
      body={withAmounts(`debt_${debt}_confirm_dialog_content`, { debt: amount })}
      image={exclamationError}
      btnName={translate('error_msg_debt_pay_button')}
      isLoading={isPaying}
      onPressed={() => void onPay().then(close)}
      secondBtnKey="btn_cancel_name"
      onPressedSecondBtn={close}
    />
  )
}
