import { translate, type TextKey } from '@/app/core/localization/translate'
import { SharedSheetCustomDialog } from '@/app/shared/presentation/widgets/dialogs/shared_sheet_custom_dialog'
import { showMessageCard } from '@/app/shared/presentation/widgets/dialogs/show_message_card'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { openSupportChat } from '@/app/utils/support/open_support_chat'
import exclamation from '@/assets/images/exclamation_add.png'

const showError = (title: TextKey, body: TextKey) =>
  utilOrderErrorMessage({ title: translate(title), body: translate(body) })

export const UtilLoginErrorBottomSheets = {
  errorSometingGoWrong: () => showError('something_went_wrong', 'login_alert_content'),
  errorOtp: () => showError('login_pin_alert_title', 'login_pin_alert_content'),

  /** What was typed stays, and goes out again with one tap. */
  errorConnection(tryAgain: () => void): void {
    void showMessageCard({
      image: exclamation,
      title: translate('no_connection_title'),
      body: translate('no_connection_text'),
      btnName: translate('refresh'),
      onPressed: tryAgain,
      secondBtnName: translate('btn_cancel_name'),
    })
  },

  /** The account may have been made although nobody said so. */
  errorPerhapsSignedUp(goBack: () => void): void {
    void showMessageCard({
      image: exclamation,
      title: translate('perhaps_signed_up_title'),
      body: translate('perhaps_signed_up_text'),
      btnName: translate('perhaps_signed_up_button'),
      onPressed: goBack,
    })
  },

  /** The support can tell whose e-mail it is. */
  errorBadEmail(): void {
    void utilShowAlertDialog((close) => (
      <SharedSheetCustomDialog
        title={translate('alert_title_email_failed')}
        body={translate('alert_content_email_failed')}
        btnName={translate('error_msg_sift_button')}
        onPressed={() => void openSupportChat('login')}
        secondBtnName={translate('btn_cancel_name')}
        onPressedSecondBtn={close}
      />
    ))
  },
}
