import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { injector } from '@/app/core/DI/service_locator'
import type { PaymentMethodNotAvailableFailure } from '@/app/core/error/failures'
import { translate } from '@/app/core/localization/translate'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { showMessageCard } from '@/app/shared/presentation/widgets/dialogs/show_message_card'
import yappyLogo from '@/assets/icons/yappy_logo.png'
import exclamationError from '@/assets/images/exclamation_error.png'

/** Asks for another way to pay, because this one can't be used now. The configuration may word why. */
export function showPaymentTypeWarningModal(
  _: unknown,
  { paymentTypeNotAvailable: type }: Pick<PaymentMethodNotAvailableFailure, 'paymentTypeNotAvailable'>,
): void {
  const isYappy = type === EnumPaymentType.yappy
  const { errorCodes = [] } = injector.get(GlobalSettingsCubit).state.yappySettings ?? {}
  const worded = isYappy ? errorCodes.find(({ code }) => code?.includes('merchant_close_10_minutes_zuvi')) : undefined
  const otherwise = isYappy
    ? 'payment_methods_yappy_not_available_warning_message'
    : 'payment_methods_credit_not_available_warning_message'
  void showMessageCard({
    title: worded?.title || translate('error_msg_sift_title'),
    titleFontSize: 22,
    body: worded?.body || translate(otherwise),
    image: exclamationError,
    imageWidget: isYappy ? (
      <img src={yappyLogo} width={185} style={{ margin: '30px auto 15px' }} alt="Yappy" />
    ) : undefined,
    color: 'var(--error)',
    btnName: translate('payment_methods_change_payment_method'),
  })
}
