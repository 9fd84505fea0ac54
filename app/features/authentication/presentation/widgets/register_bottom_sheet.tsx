import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { FormField } from '@/app/shared/presentation/widgets/form_field/form_field'
import { closeKeyboard } from '@/app/utils/close_keyboard'
import { SignupRequestModel } from '../../data/models/signup_request_model'
import { LoginCubit } from '../cubit/login_cubit'
import { LoginStateLoadingRegister } from '../cubit/login_state'
import { ValueTypesCubit } from '../cubit/value_types_cubit'
import { LoginSheet } from './login_sheet'
import { LoginSupportWidget } from './login_support_widget'
import { LoginTerminosCondition } from './login_terminos_condition'
import styles from './register_bottom_sheet.module.css'

/** Asks new customers who they are. */
export function RegisterBottomSheet() {
  const values = useCubit(ValueTypesCubit)
  const state = useCubitState(ValueTypesCubit)
  return (
    <LoginSheet showSupport="never">
      <div className={styles.content}>
        <h2 className={styles.title}>{translate('register_title_center')}</h2>
        <p className={styles.text}>{translate('register_title_center_content')}</p>
        <div className={styles.fields}>
          <FormField
            label={translate('register_input_name')}
            hintText={translate('register_input_name_hintext')}
            value={state.firstName}
            error={state.nameError ? translate('register_input_name_error') : undefined}
            autoComplete="given-name"
            onChanged={(text) => values.textFieldFirstNameInput(text)}
          />
          <FormField
            label={translate('register_input_last_name')}
            hintText={translate('register_input_last_name_hintext')}
            value={state.lastName}
            error={state.lastNameError ? translate('register_input_last_name_error') : undefined}
            autoComplete="family-name"
            onChanged={(text) => values.textFieldLastNameInput(text)}
          />
          <FormField
            label={translate('register_input_email')}
            hintText={translate('register_input_email_hintext')}
            value={state.email}
            error={state.emailError ? translate('register_input_email_error') : undefined}
            type="email"
            autoComplete="email"
            onChanged={(text) => values.textFieldEmailInput(text)}
          />
          <FormField
            label={translate('register_input_phone')}
            hintText={state.phone}
            value=""
            error={state.phoneError ? translate('register_input_phone_error') : undefined}
            isEnabled={false}
          />
        </div>
        <LoginTerminosCondition />
        <RegisterAcceptButton />
        <LoginSupportWidget />
      </div>
    </LoginSheet>
  )
}

function RegisterAcceptButton() {
  const login = useCubit(LoginCubit)
  const isLoading = useCubitState(LoginCubit, (state) => state instanceof LoginStateLoadingRegister)
  const { firstName, lastName, email, phone, ...errors } = useCubitState(ValueTypesCubit)
  const isWrong = errors.nameError || errors.lastNameError || errors.emailError || errors.phoneError

  const signUp = () => {
    closeKeyboard()
    if (isLoading) return
    const request = { firstName, lastName, email, phone: preferences.phoneCode + phone }
    const proof = { prevToken: login.otpToken, signupType: 'phone' }
    void login.signUpWithOtp(new SignupRequestModel({ ...proof, ...request }))
  }
  return (
    <SharedAcceptBtn
      text={translate('continue_button')}
      width={345}
      height={40}
      fontSize={19}
      fontWeight={700}
      isEnabled={!isWrong && firstName !== '' && lastName !== '' && email !== ''}
      disabledColor="color-mix(in srgb, var(--brand) 25%, white)"
      isLoading={isLoading}
      onTap={signUp}
    />
  )
}
