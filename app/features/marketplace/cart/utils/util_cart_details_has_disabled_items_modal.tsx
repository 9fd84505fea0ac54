import { translate } from '@/app/core/localization/translate'
import { showMessageCard } from '@/app/shared/presentation/widgets/dialogs/show_message_card'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import exclamationAdd from '@/assets/images/exclamation_add.png'

/** Asks whether to go on without what can no longer be had. */
export function utilCartDetailsHasDisabledItemsModal(onContinue: () => void): void {
  void showMessageCard({
    image: exclamationAdd,
    title: utilGetSettingsMessage('cart_continue_modal_title'),
    body: utilGetSettingsMessage('cart_continue_modal_content'),
    btnName: translate('cart_continue_modal_primary_button'),
    onPressed: onContinue,
    secondBtnName: translate('cart_continue_modal_secondary_button'),
    secondBtnFontWeight: 700,
  })
}
