import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { usePage } from '@/app/core/routes/page'
import { FormField } from '@/app/shared/presentation/widgets/form_field/form_field'
import { untilTold } from '@/app/shared/presentation/widgets/overlay/until_told'
import { SignupRequestModel } from '../../data/models/signup_request_model'
import { LoginCubit } from '../cubit/login_cubit'
import { ValueTypesCubit } from '../cubit/value_types_cubit'
import { LoginContinueButton } from './login_continue_button'
import { LoginSheet } from './login_sheet'
import { LoginSupportWidget } from './login_support_widget'
import { LoginTerminosCondition } from './login_terminos_condition'
import styles from './register_bottom_sheet.module.css'
import { UtilLoginErrorBottomSheets } from './util_login_error_bottom_sheets'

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
  const page = usePage()
  const login = useCubit(LoginCubit)
  const values = useCubit(ValueTypesCubit)
  const { firstName, lastName, email, phone, ...errors } = useCubitState(ValueTypesCubit)
  const isWrong = errors.nameError || errors.lastNameError || errors.emailError || errors.phoneError

  const signUp = (): Promise<void> =>
    untilTold(async () => {
      const request = { firstName, lastName, email, phone: preferences.phoneCode + phone }
      const proof = { prevToken: login.otpToken, signupType: 'phone' }
      await login.signUpWithOtp(new SignupRequestModel({ ...proof, ...request }))
      const { status } = login.state
      if (status === 'sign_up_unanswered') UtilLoginErrorBottomSheets.errorConnection(() => void signUp())
      // A new code signs them in.
      if (status === 'perhaps_signed_up') UtilLoginErrorBottomSheets.errorPerhapsSignedUp(page.close)
      if (status !== 'email_refused') return
      values.addEmailError()
      UtilLoginErrorBottomSheets.errorBadEmail()
    })
  return (
    <LoginContinueButton
      width={345}
      isEnabled={!isWrong && firstName !== '' && lastName !== '' && email !== ''}
      onTap={() => void signUp()}
    />
  )
}
