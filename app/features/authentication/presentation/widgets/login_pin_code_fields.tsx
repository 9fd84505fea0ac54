import type { RefObject } from 'react'
import { translate } from '@/app/core/localization/translate'
import styles from './login_pin_code_fields.module.css'

interface LoginPinCodeFieldsProps {
  input: RefObject<HTMLInputElement | null>
  code: string
  isWrong: boolean
  onChanged: (code: string) => void
}

/**
 * Four boxes under one field, so that pasting, filling in and correcting work as everywhere. A refused code stays in
 * sight, and what is typed behind it is another.
 */
export function LoginPinCodeFields({ input, code, isWrong, onChanged }: LoginPinCodeFieldsProps) {
  return (
    <div className={styles.boxes} data-wrong={isWrong}>
      {[0, 1, 2, 3].map((place) => (
        <span key={place} className={styles.box} data-next={place === code.length} aria-hidden>
          {code[place]}
        </span>
      ))}
      <input
        ref={input}
        value={code}
        inputMode="numeric"
        autoComplete="one-time-code"
        maxLength={isWrong && code.length === 4 ? 8 : 4}
        autoFocus
        aria-label={translate('login_pin_sheet_title')}
        aria-invalid={isWrong}
        onChange={({ target }) => {
          const typed = target.value.replaceAll(/\D/g, '').replace(/^\d{4}(?=\d)/, '')
          // A dot behind a refused code must not send that again.
          if (typed !== code) onChanged(typed)
        }}
      />
    </div>
  )
}
