import { useRef, type ReactNode } from 'react'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { wait } from '@/app/utils/time/wait'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { LoginCubit } from '../cubit/login_cubit'
import {
  LoginStateCloseLottie,
  LoginStateComplete,
  LoginStateError,
  LoginStateErrorConnection,
  LoginStateErrorOtp,
  LoginStateErrorSignUpWithOtp,
  LoginStateLoaded,
  LoginStateLoading,
  LoginStateVerifyOtp,
} from '../cubit/login_state'
import { ValueTypesCubit } from '../cubit/value_types_cubit'
import { LoginBotomSheetBody } from './login_botom_sheet_body'
import { LoginPinCodeSheet } from './login_pin_code_sheet'
import { RegisterBottomSheet } from './register_bottom_sheet'
import { UtilLoginErrorBottomSheets } from './util_login_error_bottom_sheets'
import { utilShowLottieDialog } from './util_show_lottie_dialog'

/** Where the customer goes on once signed in. */
export interface LoginOrigin {
  isFromMarketCheckout?: boolean
  isFromPriceSmart?: boolean
  executeOnPricesmartSucessfull?: () => void
}

/** Leads through the sheets of the sign-in. They lie on this one, and each is closed by its own name, never blindly. */
export default function LoginBottomSheetWidget(origin: LoginOrigin) {
  const login = useCubit(LoginCubit)
  const values = useCubit(ValueTypesCubit)
  const close = useRef({ animation: () => {}, code: () => {} })

  const signUp = () => {
    values.clearInputWithout()
    // Whoever leaves without an account is back where the number can be changed.
    openSheet(translate('register_title_sheet'), <RegisterBottomSheet />, () => {
      closeKeyboard()
      close.current.animation()
      close.current.code()
    })
  }

  useCubitListener(LoginCubit, (state) => {
    if (state instanceof LoginStateLoaded) {
      close.current.code = openSheet(translate('login_pin_sheet_title'), <LoginPinCodeSheet />)
    } else if (state instanceof LoginStateLoading) {
      closeKeyboard()
      close.current.animation = utilShowLottieDialog()
    } else if (state instanceof LoginStateVerifyOtp && state.isVerified) {
      if (state.userSession?.jwToken) login.userValidate()
      else signUp()
    } else if (state instanceof LoginStateComplete) {
      void loginComplete(origin)
      login.clearCubit()
    } else if (state instanceof LoginStateCloseLottie) {
      close.current.animation()
    } else if (state instanceof LoginStateErrorConnection) {
      UtilLoginErrorBottomSheets.errorConnection(state.tryAgain)
    } else if (state instanceof LoginStateError) {
      UtilLoginErrorBottomSheets.errorSometingGoWrong()
    } else if (state instanceof LoginStateErrorOtp) {
      UtilLoginErrorBottomSheets.errorOtp()
    } else if (state instanceof LoginStateErrorSignUpWithOtp) {
      values.addEmailError()
      UtilLoginErrorBottomSheets.errorBadEmail()
    }
  })
  return <LoginBotomSheetBody />
}

/** Opens a sheet and gives what closes it. */
function openSheet(title: string, content: ReactNode, inCLose?: () => void): () => void {
  let closeSheet = () => {}
  showZuviBottomSheet(
    (close) => {
      closeSheet = close
      return content
    },
    { title, inCLose, resizeToAvoidBottomInset: true },
  )
  return () => closeSheet()
}

async function loginComplete({
  isFromMarketCheckout,
  isFromPriceSmart,
  executeOnPricesmartSucessfull,
}: LoginOrigin): Promise<void> {
  if (isFromMarketCheckout) ZuviRouter.popUntil('/market_checkout')
  else ZuviRouter.popUntil('/home', { otherRoutes: ['map-routes-step2'] })
  if (!isFromPriceSmart) return
  await wait(1000)
  if (ZuviRouter.isHomeOpen) executeOnPricesmartSucessfull?.()
}
