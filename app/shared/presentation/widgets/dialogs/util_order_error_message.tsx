import { translate } from '@/app/core/localization/translate'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import exclamationError from '@/assets/images/exclamation_error.png'
import { SharedSheetCustomDialog } from './shared_sheet_custom_dialog'

interface OrderErrorMessage {
  title?: string
  body?: string
  btnName?: string
  /** Gives up what has failed. Without it there is nothing to choose. */
  onGiveUp?: () => void
}

/** Says that something has failed. */
export function utilOrderErrorMessage({
  title = translate('something_went_wrong'),
  body = translate('payorder_error_general'),
  btnName = translate('ok'),
  onGiveUp,
}: OrderErrorMessage = {}): void {
  void utilShowAlertDialog((close) => (
    <SharedSheetCustomDialog
      image={exclamationError}
      color="var(--error)"
      title={title}
      body={body}
      btnName={btnName}
      onPressed={close}
      secondBtnName={onGiveUp && translate('route_delete_point_cancel')}
      onPressedSecondBtn={() => {
        close()
        onGiveUp?.()
      }}
    />
  ))
}
