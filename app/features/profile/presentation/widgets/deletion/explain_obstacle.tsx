import { translate } from '@/app/core/localization/translate'
import type { Close } from '@/app/core/routes/page_stack'
import { ZuviRouter } from '@/app/core/routes/router'
import { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { openDebtDetails } from '@/app/features/debt/utils/open_debt_details'
import { SharedSheetCustomDialog } from '@/app/shared/presentation/widgets/dialogs/shared_sheet_custom_dialog'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import { getStringForMessageToDeleteUser } from '@/app/utils/support/util_whatsapp_messages'
import exclamationError from '@/assets/images/exclamation_error.png'
import type { Obstacle } from '../../cubit/delete_user_cubit'

/** Says what keeps an account from being deleted, and leads to what helps. */
export function explainObstacle(obstacle: Obstacle): void {
  if (obstacle === 'failure') return utilOrderErrorMessage()
  const { title, body, wayOut, onWayOut } = texts(obstacle)
  void utilShowAlertDialog((close) => (
    <SharedSheetCustomDialog
      image={exclamationError}
      color="var(--error)"
      title={title}
      body={body}
      btnName={wayOut}
      onPressed={() => onWayOut(close)}
      secondBtnName={translate('route_delete_point_cancel')}
      onPressedSecondBtn={close}
    />
  ))
}

function texts(obstacle: Exclude<Obstacle, 'failure'>) {
  if (obstacle === 'debt') {
    return {
      title: utilGetSettingsMessage('delete_user_debt_title'),
      body: utilGetSettingsMessage('delete_user_debt_content'),
      wayOut: translate('debt_pending_error_debt_button'),
      onWayOut: () => {
        ZuviRouter.popUntil('/profile')
        openDebtDetails(EnumCancelDebtFrom.profile)
      },
    }
  }
  const isCompany = obstacle === 'company'
  return {
    title: translate(isCompany ? 'delete_user_error_corporate_title' : 'delete_user_error_order_in_progress_title'),
    body: translate(isCompany ? 'delete_user_error_corporate_body' : 'delete_user_error_order_in_progress_body'),
    wayOut: translate('error_msg_sift_button'),
    onWayOut: (close: Close) => void utilOpenWhatsappChat(getStringForMessageToDeleteUser()).then(() => close()),
  }
}
