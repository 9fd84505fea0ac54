import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { openDebtDetails } from '@/app/features/debt/utils/open_debt_details'
import { showMessageCard } from '@/app/shared/presentation/widgets/dialogs/show_message_card'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { untilTold } from '@/app/shared/presentation/widgets/overlay/until_told'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import { getStringForMessageToDeleteUser } from '@/app/utils/support/util_whatsapp_messages'
import exclamationError from '@/assets/images/exclamation_error.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import type { DeleteUserCubit, Obstacle } from '../presentation/cubit/delete_user_cubit'

/** Deletes the customer's account for the reason that they have given, and tells what has become of it. */
export function deleteAccount(cubit: DeleteUserCubit): Promise<void> {
  return untilTold(async () => {
    const outcome = await cubit.deleteUser()
    if (!outcome) return
    if (outcome !== 'deleted') return explainObstacle(outcome)
    ZuviRouter.popUntilFirstPage()
    const message = translate('account_delete_successfull')
    await utilShowFlushBar(AppIcons.checkCircle, message, { iconColor: 'var(--success)' })
  })
}

/** Says what keeps the account from being deleted, and leads to what helps. */
function explainObstacle(obstacle: Obstacle): void {
  if (obstacle === 'failure') return utilOrderErrorMessage()
  if (obstacle === 'unknown') return utilOrderErrorMessage({ body: translate('delete_user_unknown') })
  const { title, body, wayOut, onWayOut } = texts(obstacle)
  void showMessageCard({
    image: exclamationError,
    color: 'var(--error)',
    title,
    body,
    btnName: wayOut,
    onPressed: onWayOut,
    secondBtnName: translate('route_delete_point_cancel'),
  })
}

function texts(obstacle: Exclude<Obstacle, 'failure' | 'unknown'>) {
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
    onWayOut: () => void utilOpenWhatsappChat(getStringForMessageToDeleteUser()),
  }
}
