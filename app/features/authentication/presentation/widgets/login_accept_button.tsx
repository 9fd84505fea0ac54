import { useRef } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { wait } from '@/app/utils/time/wait'
import { LoginCubit } from '../cubit/login_cubit'
import { ValueTypesCubit } from '../cubit/value_types_cubit'
import { LoginContinueButton } from './login_continue_button'

/** Has the code sent, once however often it is tapped. */
export function LoginAcceptButton() {
  const login = useCubit(LoginCubit)
  const { phone, phoneError, selectedOTPtype } = useCubitState(ValueTypesCubit)
  const isBusy = useRef(false)

  const send = async () => {
    if (isBusy.current || !selectedOTPtype) return
    isBusy.current = true
    await login.loginWithOtp(selectedOTPtype, phone)
    await wait(1000)
    isBusy.current = false
  }
  return (
    <LoginContinueButton
      isEnabled={!phoneError && phone !== '' && selectedOTPtype !== undefined}
      onTap={() => void send()}
    />
  )
}
