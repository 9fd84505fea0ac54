import { useEffect, useState } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { useSecondsUntil } from '@/app/utils/hooks/use_by_the_second'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { EnumOtpNotificationType } from '../../enums/enum_login_type'
import { LoginCubit } from '../cubit/login_cubit'
import { ValueTypesCubit } from '../cubit/value_types_cubit'
import styles from './login_pin_resend.module.css'
import { LoginSendButton } from './login_send_button'

const pauseMs = 60_000

interface LoginPinResendProps {
  onResend: (type: EnumOtpNotificationType) => void
}

/** The ways to get another code, and after each the time until the next. */
export function LoginPinResend({ onResend }: LoginPinResendProps) {
  const login = useCubit(LoginCubit)
  const { status } = useCubitState(LoginCubit)
  const phone = useCubitState(ValueTypesCubit, (values) => values.phone)
  const [pauseEnd, setPauseEnd] = useState<number>()
  const secondsLeft = useSecondsUntil(pauseEnd ?? Infinity)
  const isOver = secondsLeft < 0
  useEffect(() => {
    if (isOver) login.initState()
  }, [isOver, login])

  if (status === 'resending') {
    return (
      <div className={styles.again}>
        <Spinner size={30} color="var(--biz)" />
      </div>
    )
  }
  // New customers have no e-mail yet that the code could go to as well.
  const mail = !preferences.isNewSignup && <p className={styles.mail}>{translate('auth_otp_sended_to_email')}</p>
  if (status === 'code_resent' && !isOver) {
    return (
      <div className={styles.again} role="status">
        <h2 className={styles.sent}>
          <Icon icon={AppIcons.checkCircle} size={20} color="var(--success)" />
          {translate('ready_code_send')}
        </h2>
        {mail}
        <p className={styles.countdown}>
          {translate('no_code_resend')} <b aria-live="off">{secondsLeft}...</b>
        </p>
      </div>
    )
  }
  const resend = (type: EnumOtpNotificationType) => {
    // One that brought no code has begun the pause all the same.
    if (isOver || !pauseEnd) setPauseEnd(Date.now() + pauseMs)
    onResend(type)
    void login.resendOtp(type)
  }
  const { whatsapp, phone: sms, call } = EnumOtpNotificationType
  return (
    <div className={styles.ways}>
      {mail}
      {phone.length > 7 && (
        <LoginSendButton type={whatsapp} text={translate('login_pin_send_code_w')} onTap={() => resend(whatsapp)} />
      )}
      <LoginSendButton type={sms} text={translate('login_pin_send_code')} onTap={() => resend(sms)} />
      <LoginSendButton type={call} text={translate('login_pin_button_receive')} onTap={() => resend(call)} />
    </div>
  )
}
