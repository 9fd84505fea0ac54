import { useState } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { UtilInputFormatters } from '@/app/features/wallet/utils/util_input_formatters'
import { FormField } from '@/app/shared/presentation/widgets/form_field/form_field'
import { useSecondsUntil } from '@/app/utils/hooks/use_by_the_second'
import { MembershipCreationCubit } from '../../cubit/membership_creation_cubit'
import { isValidInput } from '../../cubit/membership_creation_state'
import { ClubButton } from '../club_button'
import type { StepProps } from '../price_smart_onboarding'
import { LinkingStep } from './linking_step'
import { PricesmartSupportMessage } from './pricesmart_support_message'

/** Asks for the code that the club has sent. */
export function CodeStep({ close, link }: StepProps) {
  const cubit = useCubit(MembershipCreationCubit)
  const { otp, method, userInfo, resendCount, isWorking } = useCubitState(MembershipCreationCubit)
  // The first other code may be asked for at once.
  const [pauseEnd] = useState(() => (resendCount > 0 ? Date.now() + 60_000 : 0))
  const secondsLeft = useSecondsUntil(pauseEnd)
  const { verificationCode } = useCubitState(GlobalSettingsCubit).pricesmartSettings?.landing?.inputs ?? {}
  const { min = 6, max = 6, isNumeric = true } = verificationCode ?? {}
  const isValid = isValidInput(otp, { min, max, isNumeric })
  const resend = translate('pricesmart_step4_text_button')
  return (
    <LinkingStep
      title={translate('pricesmart_step4_title')}
      about={
        <>
          {translate(method === 'SMS' ? 'pricesmart_step4_phone_body' : 'pricesmart_step4_email_body')}
          <b>{method === 'SMS' ? userInfo?.phone : userInfo?.email}.</b>
        </>
      }
    >
      <FormField
        isPlain
        label={translate('pricesmart_step4_label')}
        error={
          otp && !isValid
            ? translate(`pricesmart_step4_min_${isNumeric ? 'digits' : 'characters'}`, { min })
            : undefined
        }
        value={otp}
        maxLength={max}
        format={isNumeric ? (text) => UtilInputFormatters.digits(text, max) : undefined}
        inputMode={isNumeric ? 'numeric' : 'text'}
        autoComplete="one-time-code"
        onChanged={(text) => cubit.onOtpChanged(text)}
      />
      <PricesmartSupportMessage />
      <div>
        <ClubButton
          look="plain"
          text={secondsLeft >= 0 ? `${resend} (0:${`${secondsLeft}`.padStart(2, '0')})` : resend}
          isEnabled={secondsLeft < 0 && !isWorking}
          onTap={() => cubit.backNavigation()}
        />
        <ClubButton
          text={translate('pricesmart_step4_primary_button')}
          isEnabled={isValid}
          isLoading={isWorking}
          onTap={link}
        />
        <ClubButton look="plain" text={translate('btn_cancel_name')} onTap={close} />
      </div>
    </LinkingStep>
  )
}
