import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { FormField } from '@/app/shared/presentation/widgets/form_field/form_field'
import { EnumLoginType } from '../../enums/enum_login_type'
import { LoginCubit } from '../cubit/login_cubit'
import { ValueTypesCubit } from '../cubit/value_types_cubit'
import { LoginAcceptButton } from './login_accept_button'
import styles from './login_botom_sheet_body.module.css'
import { LoginFlag } from './login_flag'
import { LoginSendButton } from './login_send_button'
import { LoginSheet } from './login_sheet'
import { LoginTerminosCondition } from './login_terminos_condition'
import { LoginVersionFooter } from './login_version_footer'

const ways = [
  { type: EnumLoginType.whatsapp, text: translate('login_by_whatsapp') },
  { type: EnumLoginType.phone, text: translate('login_by_sms') },
  { type: EnumLoginType.call, text: translate('login_pin_button_receive') },
]
const question = translate('login_question_way')

/** Asks for the phone number, and how its code should come. */
export function LoginBotomSheetBody() {
  const values = useCubit(ValueTypesCubit)
  const { selectedOTPtype } = useCubitState(ValueTypesCubit)
  // The code goes to the number that stands here.
  const isSending = useCubitState(LoginCubit, ({ status }) => status === 'sending')
  return (
    <LoginSheet showSupport="high">
      <div className={styles.content} inert={isSending}>
        <LoginPhoneInput />
        <h2 className={styles.question}>{question}</h2>
        <div role="radiogroup" aria-label={question}>
          {ways.map(({ type, text }) => (
            <LoginSendButton
              key={type}
              type={type}
              text={text}
              isSelected={type === selectedOTPtype}
              onTap={() => values.changeOtpSelectionType(type)}
            />
          ))}
        </div>
        <div className={styles.terms}>
          <LoginTerminosCondition />
        </div>
        <LoginAcceptButton />
        <LoginVersionFooter />
      </div>
    </LoginSheet>
  )
}

function LoginPhoneInput() {
  const values = useCubit(ValueTypesCubit)
  const { phone, phoneError } = useCubitState(ValueTypesCubit)
  return (
    <FormField
      label={translate('login_sheet_enter_number')}
      hintText={translate('login_sheet_phone_hint')}
      value={phone}
      error={phoneError && phone ? translate('login_sheet_error_phone') : undefined}
      prefix={<LoginFlag />}
      inputMode="numeric"
      autoComplete="tel-national"
      onChanged={(text) => {
        values.textFieldInputChanged(text)
        if (!text) values.clearInput()
      }}
    />
  )
}
