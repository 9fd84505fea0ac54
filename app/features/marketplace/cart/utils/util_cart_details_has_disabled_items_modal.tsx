import { translate } from '@/app/core/localization/translate'
import { SharedSheetCustomDialog } from '@/app/shared/presentation/widgets/dialogs/shared_sheet_custom_dialog'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import exclamationAdd from '@/assets/images/exclamation_add.png'

/** Asks whether to go on without what can no longer be had. */
export function utilCartDetailsHasDisabledItemsModal(onContinue: () => void): void {
  void utilShowAlertDialog((close) => (
    <SharedSheetCustomDialog
      image={exclamationAdd}
      title={utilGetSettingsMessage('cart_continue_modal_title')}
      body={utilGetSettingsMessage('cart_continue_modal_content')}
      btnName={translate('cart_continue_modal_primary_button')}
      onPressed={() => {
        close()
        onContinue()
      }}
      secondBtnName={translate('cart_continue_modal_secondary_button')}
      secondBtnFontWeight={700}
      onPressedSecondBtn={close}
    />
  ))
}
