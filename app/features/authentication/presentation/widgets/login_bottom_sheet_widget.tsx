import { useRef, useState, type ReactNode } from 'react'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { usePage } from '@/app/core/routes/page'
import { showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { signInSheetName } from '../../utils/close_former_sign_in'
import { LoginCubit } from '../cubit/login_cubit'
import { ValueTypesCubit } from '../cubit/value_types_cubit'
import { LoginBotomSheetBody } from './login_botom_sheet_body'
import { LoginPinCodeSheet } from './login_pin_code_sheet'
import { RegisterBottomSheet } from './register_bottom_sheet'
import { UtilLoginErrorBottomSheets } from './util_login_error_bottom_sheets'
import { utilShowLottieDialog } from './util_show_lottie_dialog'

export interface LoginOrigin {
  /** Goes on with what the customer was about to do. */
  executeOnPricesmartSucessfull?: () => void
}

/** So long a sheet takes to cover all that lies below. */
const arrivalMs = 300

/** Leads through the sheets of the sign-in. They lie on this one, and each is closed by its own name, never blindly. */
export default function LoginBottomSheetWidget({ executeOnPricesmartSucessfull }: LoginOrigin) {
  const page = usePage()
  const login = useCubit(LoginCubit)
  const values = useCubit(ValueTypesCubit)
  const close = useRef({ animation: () => {}, code: () => {}, signUp: () => {} })

  const [awaitedUserId] = useState(preferences.awaitedUserId)

  /** Whoever is signed in is back where that was asked for. */
  const leave = () => {
    for (const closeSheet of Object.values(close.current)) closeSheet()
    // There may be nothing left of what another customer had begun there.
    if (awaitedUserId && awaitedUserId !== preferences.userId) return page.popUntil('/home')
    // What an errand costs, and who can pay it, is asked anew in its second step.
    if (login.isFromCourier) page.popUntil('map-routes-step2')
    else page.close()
    executeOnPricesmartSucessfull?.()
  }

  const signUp = () => {
    values.clearInputWithout()
    close.current.signUp = openSheet(translate('register_title_sheet'), <RegisterBottomSheet />, closeKeyboard)
    // Whoever leaves without an account is back where the number can be changed. What lies between goes unseen.
    setTimeout(() => {
      close.current.animation()
      close.current.code()
    }, arrivalMs)
  }

  useCubitListener(LoginCubit, (state) => {
    const { status } = state
    if (status === 'verified') return login.userValidate()
    if (status === 'signed_in') return leave()
    // Whom a link has led elsewhere finds the sheets as they were.
    if (status === 'code_checked' || !page.isInSight) return close.current.animation()
    if (status === 'new_customer') return signUp()
    if (status === 'unanswered') return UtilLoginErrorBottomSheets.errorConnection(state.tryAgain)
    if (status === 'failed' || status === 'resend_failed') return UtilLoginErrorBottomSheets.errorSometingGoWrong()
    if (status === 'code_refused') return UtilLoginErrorBottomSheets.errorOtp()
    if (status === 'code_sent') {
      close.current.code = openSheet(translate('login_pin_sheet_title'), <LoginPinCodeSheet />)
    } else if (status === 'checking_code') {
      closeKeyboard()
      close.current.animation = utilShowLottieDialog()
    }
  })
  return <LoginBotomSheetBody />
}

const openSheet = (title: string, content: ReactNode, inCLose?: () => void) =>
  showZuviBottomSheet(() => content, { name: signInSheetName, title, inCLose, resizeToAvoidBottomInset: true })
