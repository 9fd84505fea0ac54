import type { ReactNode } from 'react'
import type { Close } from '@/app/core/routes/page_stack'
import { SharedErrorModalWithLoadableButton } from '@/app/shared/presentation/widgets/dialogs/shared_error_modal_with_loadable_button'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import exclamationError from '@/assets/images/exclamation_error.png'
import type { EnumCancelDebtFrom } from '../enums/enum_cancel_debt_from'
import { openDebtDetails } from './open_debt_details'
import { withAmounts } from './util_debt_error_messages'

export interface PayDebtOptions {
  ptitle?: string
  contentText?: string
  /** In place of the one that only closes the dialog. */
  widgetSecondBtn?: (close: Close) => ReactNode
}

/** Tells that a debt stands in the way, and leads to where it can be paid. */
export function payDebtWidget(
  debt: number,
  cancelDebtFrom: EnumCancelDebtFrom,
  {
    ptitle = utilGetSettingsMessage('debt_pending_error_title'),
    contentText = withAmounts('debt_pending_error_content', { amount: debt }),
    widgetSecondBtn,
  }: PayDebtOptions = {},
): void {
  void utilShowAlertDialog((close) => (
    <SharedErrorModalWithLoadableButton
      title={ptitle}
      richBody={contentText}
      image={exclamationError}
      btnName={utilGetSettingsMessage('debt_pending_error_debt_button')}
      onPressed={() => {
        close()
        openDebtDetails(cancelDebtFrom, debt)
      }}
      secondBtnKey="route_delete_point_cancel"
      onPressedSecondBtn={close}
      widgetSecondBtn={widgetSecondBtn?.(close)}
    />
  ))
}
