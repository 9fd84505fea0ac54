import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { loginBottomSheet } from '@/app/features/authentication/presentation/widgets/login_bottom_sheet'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { UtilInputFormatters } from '@/app/features/wallet/utils/util_input_formatters'
import { FormField } from '@/app/shared/presentation/widgets/form_field/form_field'
import { SharedHtml } from '@/app/shared/presentation/widgets/text/shared_html'
import { MembershipCreationCubit } from '../../cubit/membership_creation_cubit'
import { getCleaned, isValidInput } from '../../cubit/membership_creation_state'
import { ClubButton } from '../club_button'
import type { StepProps } from '../price_smart_onboarding'
import { LinkingStep } from './linking_step'

/** Asks for the number of the membership. */
export function NumberStep({ close, follow }: StepProps) {
  const cubit = useCubit(MembershipCreationCubit)
  const { membership, isWorking } = useCubitState(MembershipCreationCubit)
  const { textTitle, textBody, inputs } = useCubitState(GlobalSettingsCubit).pricesmartSettings?.linkMembership ?? {}
  const { membershipNumber: texts } = inputs ?? {}
  const { min = 14, max = 14, isNumeric = true } = texts ?? {}
  const number = getCleaned(membership, { isNumeric })
  const isValid = isValidInput(number, { min, max, isNumeric })
  return (
    <LinkingStep
      title={textTitle ?? translate('pricesmart_step2_title')}
      about={<SharedHtml html={textBody ?? translate('pricesmart_step2_body')} />}
    >
      <FormField
        isPlain
        label={texts?.textInput ?? translate('pricesmart_step2_label')}
        hintText={texts?.textPlaceholder ?? translate('pricesmart_membership_placeholder')}
        error={number && !isValid ? (texts?.textError1 ?? translate('pricemsart_membership_error')) : undefined}
        value={membership}
        maxLength={max}
        format={isNumeric ? (text) => UtilInputFormatters.digits(text, max) : undefined}
        inputMode={isNumeric ? 'numeric' : 'text'}
        onChanged={(text) => cubit.onMembershipChange(text)}
      />
      <div>
        <ClubButton
          text={translate('pricesmart_step2_primary_button')}
          isEnabled={isValid}
          isLoading={isWorking}
          // The session may have ended while the customer paid for it.
          onTap={() => (preferences.isGuest ? loginBottomSheet() : follow(cubit.registerMembership(number)))}
        />
        <ClubButton look="plain" text={translate('btn_cancel_name')} onTap={close} />
      </div>
    </LinkingStep>
  )
}
