import exclamationError from '@/assets/images/exclamation_error.png'
import { translate } from '@/app/core/localization/translate'
import { SharedSheetCustomDialog } from '@/app/shared/presentation/widgets/dialogs/shared_sheet_custom_dialog'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'

/** The backend did not take what the customer has changed. */
export function tellOfUnsavedChange(): void {
  void utilShowAlertDialog((close) => (
    <SharedSheetCustomDialog
      image={exclamationError}
      color="var(--error)"
      title={translate('something_went_wrong')}
      body={translate('trouble_saving_info')}
      btnName={translate('ok')}
      onPressed={close}
    />
  ))
}
