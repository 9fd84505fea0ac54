import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { device } from '@/app/core/device/device'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { useDebounced } from '@/app/utils/hooks/use_debounced'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { EnumOtpNotificationType } from '../../enums/enum_login_type'
import { LoginCubit } from '../cubit/login_cubit'
import type { LoginState } from '../cubit/login_state'
import { ValueTypesCubit } from '../cubit/value_types_cubit'
import { LoginPinCodeFields } from './login_pin_code_fields'
import styles from './login_pin_code_sheet.module.css'
import { LoginPinResend } from './login_pin_resend'
import { LoginSheet } from './login_sheet'

const calm: readonly LoginState['status'][] = [
  'code_resent',
  'code_checked',
  'verified',
  'new_customer',
  'signed_in',
  'unanswered',
]

/** Where the customer types the code; its fourth digit has it checked. */
export function LoginPinCodeSheet() {
  const login = useCubit(LoginCubit)
  const phone = useCubitState(ValueTypesCubit, (values) => values.phone)
  const input = useRef<HTMLInputElement>(null)
  const [code, setCode] = useState('')
  const [isWrong, setIsWrong] = useState(false)
  const [textMessages, setTextMessages] = useState(0)

  const verify = useDebounced<void>(() => {
    // Meanwhile a digit may have been taken back.
    if (input.current?.value.length !== 4) return
    closeKeyboard()
    void login.verifyOtp(input.current.value)
  }, 600)
  const change = (text: string) => {
    setCode(text)
    setIsWrong(text.length > 0 && text.length < 4)
    if (text.length === 4) verify()
  }

  const fillIn = useEffectEvent(change)
  useEffect(() => device.smsCodes.listen((received) => fillIn(received)), [textMessages])

  useCubitListener(LoginCubit, ({ status }) => {
    // The end of the wait for another code makes none right.
    if (status !== 'initial') setIsWrong(!calm.includes(status))
    if (status === 'code_refused') input.current?.focus()
  })

  const onResend = (type: EnumOtpNotificationType) => {
    if (type === EnumOtpNotificationType.phone) setTextMessages(textMessages + 1)
    setCode('')
  }
  return (
    <LoginSheet showSupport="always">
      <div className={styles.content}>
        <p className={styles.title}>
          {translate('login_pin_enter_number')}
          <b>{preferences.phoneCode + phone}</b>
        </p>
        <LoginPinCodeFields input={input} code={code} isWrong={isWrong} onChanged={change} />
        <LoginPinResend onResend={onResend} />
      </div>
    </LoginSheet>
  )
}
