import { translate } from '@/app/core/localization/translate'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import exclamationError from '@/assets/images/exclamation_error.png'
import { SharedSheetCustomDialog } from './shared_sheet_custom_dialog'

/** Says that something has failed. There is nothing to choose. */
export function utilOrderErrorMessage({
  title = translate('something_went_wrong'),
  body = translate('payorder_error_general'),
  btnName = translate('ok'),
} = {}): void {
  void utilShowAlertDialog((close) => (
    <SharedSheetCustomDialog
      image={exclamationError}
      color="var(--error)"
      title={title}
      body={body}
      btnName={btnName}
      onPressed={close}
    />
  ))
}
