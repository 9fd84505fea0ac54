import { useRef } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { closeKeyboard } from '@/app/utils/close_keyboard'
import { wait } from '@/app/utils/wait'
import { LoginCubit } from '../cubit/login_cubit'
import { LoginStateLoadingRegister } from '../cubit/login_state'
import { ValueTypesCubit } from '../cubit/value_types_cubit'

/** Has the code sent, once however often it is tapped. */
export function LoginAcceptButton() {
  const login = useCubit(LoginCubit)
  const isLoading = useCubitState(LoginCubit, (state) => state instanceof LoginStateLoadingRegister)
  const { phone, phoneError, selectedOTPtype } = useCubitState(ValueTypesCubit)
  const isBusy = useRef(false)

  const send = async () => {
    closeKeyboard()
    if (isBusy.current || !selectedOTPtype) return
    isBusy.current = true
    await login.loginWithOtp(selectedOTPtype, phone)
    await wait(1000)
    isBusy.current = false
  }
  return (
    <SharedAcceptBtn
      text={translate('continue_button')}
      height={40}
      fontSize={19}
      fontWeight={700}
      isEnabled={!phoneError && phone !== '' && selectedOTPtype !== undefined && !isLoading}
      disabledColor="color-mix(in srgb, var(--brand) 25%, white)"
      isLoading={isLoading}
      onTap={() => void send()}
    />
  )
}
