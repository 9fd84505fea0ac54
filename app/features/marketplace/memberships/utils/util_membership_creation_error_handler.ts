import * as failures from '@/app/core/error/failures'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import { getStringForMessageWithUserNameAndErrorCode } from '@/app/utils/support/util_whatsapp_messages'
import type { MembershipCreationCubit } from '../presentation/cubit/membership_creation_cubit'
import { showClubMessage } from '../presentation/widgets/show_club_message'
import { openClubShops } from './open_club_page'
import { utilSettingPricemast } from './util_setting_pricesmart'

/** The messages of the configuration that explain each failure. */
const keys = new Map<unknown, string>([
  [failures.PriceSmartCheckCodePriceSmartErrorFailure, 'code_validation_issue_pricesmart'],
  [failures.PriceSmartCheckCodeZUVIErrorFailure, 'code_validation_issue_zuvi'],
  [failures.PriceSmartCheckCodeErrorInvalidFailure, 'code_validation_issue_pricesmart'],
  [failures.PriceSmartSendCodePriceSmartErrorFailure, 'membership_cannot_be_verified_pricesmart'],
  [failures.PriceSmartSendCodeZUVIErrorFailure, 'membership_cannot_be_verified_pricesmart'],
  [failures.PriceSmartSendCodeErrorThirdFailure, 'membership_cannot_be_verified_pricesmart'],
  [failures.PriceSmartGetContactErrorExpiredFailure, 'membership_cannot_be_linked_pricesmart'],
  [failures.PriceSmartGetContactErrorInvalidFailure, 'membership_cannot_be_linked_pricesmart'],
  [failures.PriceSmartMemAlreadyExistsFailure, 'membership_already_used_zuvi'],
  [failures.PriceSmartMembershipNoUserInfoFailure, 'membership_cannot_be_consulted_pricesmart'],
  [failures.PriceSmartMembershipZUVIFailure, 'membership_cannot_be_consulted_zuvi'],
  [failures.PriceSmartMembershipPriceSmartFailure, 'membership_cannot_be_consulted_try_pricesmart'],
])

export interface Origin {
  isFromProfile: boolean
  proceed: () => void
}

/** Says why a step of the linking has failed. Whoever fails again and again may go on without it. */
export function utilMembershipCreationErrorHandler(
  failure: failures.Failures,
  cubit: MembershipCreationCubit,
  { isFromProfile, proceed }: Origin,
): void {
  // A session that has ended says so itself.
  if (preferences.isGuest) return
  if (failure instanceof failures.NoInternetFailure) {
    const [title, body] = [translate('something_went_wrong'), translate('trouble_loading')]
    return showClubMessage({ title, body, buttons: [[translate('ok')]] })
  }
  if (failure instanceof failures.PriceSmartCheckCodeErrorTokenFailure) return explainWrongCode(cubit)

  const key = keys.get(failure.constructor) ?? 'error_general'
  const message = utilSettingPricemast(key)
  if (!cubit.isRetryAddCounter(key)) {
    return showClubMessage({
      title: message?.title ?? translate('something_went_wrong'),
      body: message?.description ?? translate('pricesmart_not_linked'),
      buttons: [[translate('refresh')]],
    })
  }
  showClubMessage({
    title: message?.titleRetry ?? translate('pricesmart_linking_failed'),
    body: message?.descriptionRetry ?? translate('pricesmart_linking_later'),
    isNotice: true,
    buttons: [
      [translate('continue_button'), isFromProfile ? openClubShops : proceed],
      [translate('btn_back_name'), () => void preferences.set({ isRetryNavigate: false })],
    ],
  })
}

function explainWrongCode(cubit: MembershipCreationCubit): void {
  const message = utilSettingPricemast('try_again_pricesmart')
  const [title, body] = [translate('pricesmart_wrong_code'), translate('pricesmart_check_code')]
  if (++cubit.wrongCodeCount === 1) {
    return showClubMessage({
      title: message?.title ?? title,
      body: message?.description ?? body,
      buttons: [[translate('pricesmart_step3_verify_code')]],
    })
  }
  const write = () => void utilOpenWhatsappChat(getStringForMessageWithUserNameAndErrorCode(body))
  showClubMessage({
    title: message?.titleRetry ?? title,
    body: message?.descriptionRetry ?? body,
    buttons: [[translate('error_msg_button'), write], [translate('btn_back_name')]],
  })
}
