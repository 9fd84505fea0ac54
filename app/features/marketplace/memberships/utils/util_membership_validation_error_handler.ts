import {
  NoInternetFailure,
  ValidationMembershipCustomerNotFoundFailure,
  ValidationMembershipUnexpectedFromProviderFailure,
  ValidationMembershipValidationExpiredFailure,
  ValidationMembershipValidationInvalidFailure,
  ValidationMembershipZUVIErrorFailure,
  type Failures,
} from '@/app/core/error/failures'
import { translate } from '@/app/core/localization/translate'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import { getStringForMessageWithUserNameAndErrorCode } from '@/app/utils/support/util_whatsapp_messages'
import { showClubMessage } from '../presentation/widgets/show_club_message'
import { openClubSupport, priceSmartFunctionRenew } from './open_club_page'
import { utilSettingPricemast } from './util_setting_pricesmart'

/** Says why a membership does not open a shop, and leads to what helps. */
export function utilMembershipValidationErrorHandler(failure: Failures): void {
  const back = [translate('btn_back_name')] as const
  const ok = [translate('ok')] as const
  const texts = (key: string, title: string, body: string) => {
    const message = utilSettingPricemast(key)
    return { title: message?.title ?? title, body: message?.description ?? body }
  }

  if (failure instanceof ValidationMembershipValidationExpiredFailure) {
    return showClubMessage({
      ...texts(
        'membership_validation_expired_membership_error',
        translate('membership_validation_expired_membership_error_title'),
        translate('membership_validation_expired_membership_error_description'),
      ),
      hasLogo: true,
      buttons: [
        [translate('pricesmart_renew'), priceSmartFunctionRenew],
        [translate('pricesmart_support'), openClubSupport],
        back,
      ],
    })
  }
  if (failure instanceof ValidationMembershipValidationInvalidFailure) {
    return showClubMessage({
      ...texts(
        'membership_validation_inactive_membership_error',
        translate('membership_validation_inactive_membership_error_title'),
        translate('membership_validation_inactive_membership_error_description'),
      ),
      hasLogo: true,
      buttons: [[translate('pricesmart_support'), openClubSupport], back],
    })
  }
  if (
    failure instanceof ValidationMembershipZUVIErrorFailure ||
    failure instanceof ValidationMembershipCustomerNotFoundFailure
  ) {
    const problem = translate('membership_validation_zuvi_error')
    const write = () => void utilOpenWhatsappChat(getStringForMessageWithUserNameAndErrorCode(problem))
    return showClubMessage({
      ...texts('membership_validation_zuvi_error', translate('something_went_wrong'), problem),
      buttons: [[translate('error_msg_button'), write], back],
    })
  }
  const isOffline = failure instanceof NoInternetFailure
  const [key, body] =
    failure instanceof ValidationMembershipUnexpectedFromProviderFailure
      ? (['membership_validation_pricesmart_error', 'membership_validation_pricesmart_error'] as const)
      : (['membership_validation_generic_error', isOffline ? 'trouble_loading' : 'trouble_saving_info'] as const)
  showClubMessage({ ...texts(key, translate('something_went_wrong'), translate(body)), buttons: [ok] })
}
