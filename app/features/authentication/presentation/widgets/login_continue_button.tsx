import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { LoginCubit } from '../cubit/login_cubit'

interface LoginContinueButtonProps {
  isEnabled: boolean
  width?: number
  onTap: () => void
}

/** Sends a form of the sign-in, and waits with the customer for the answer. */
export function LoginContinueButton({ isEnabled, width, onTap }: LoginContinueButtonProps) {
  const isLoading = useCubitState(LoginCubit, ({ status }) => status === 'sending')
  const send = () => {
    closeKeyboard()
    onTap()
  }
  return (
    <SharedAcceptBtn
      text={translate('continue_button')}
      width={width}
      height={40}
      fontSize={19}
      fontWeight={700}
      isEnabled={isEnabled && !isLoading}
      disabledColor="color-mix(in srgb, var(--brand) 25%, white)"
      isLoading={isLoading}
      loadingColor="var(--brand)"
      onTap={send}
    />
  )
}
