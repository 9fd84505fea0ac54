import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { LoginCubit } from '../cubit/login_cubit'
import { ValueTypesCubit } from '../cubit/value_types_cubit'
import { LoginContinueButton } from './login_continue_button'

/** Has the code sent. */
export function LoginAcceptButton() {
  const login = useCubit(LoginCubit)
  const { phone, phoneError, selectedOTPtype } = useCubitState(ValueTypesCubit)
  return (
    <LoginContinueButton
      isEnabled={!phoneError && phone !== '' && selectedOTPtype !== undefined}
      onTap={() => selectedOTPtype && void login.loginWithOtp(selectedOTPtype, phone)}
    />
  )
}
