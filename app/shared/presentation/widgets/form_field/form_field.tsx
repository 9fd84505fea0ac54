import { useId, type HTMLAttributes, type ReactNode } from 'react'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { useFieldText } from '../input_search/use_field_text'
import styles from './form_field.module.css'
import { writeFormatted } from './write_formatted'

interface FormFieldProps {
  label: string
  value: string
  onChanged?: (text: string) => void
  hintText?: string
  /** What is wrong with the value. */
  error?: string
  /** Stand before and after the text, inside the field. */
  prefix?: ReactNode
  suffix?: ReactNode
  isEnabled?: boolean
  /** Says nothing of what is right. */
  isPlain?: boolean
  /** Writes digits, however they were typed, pasted or filled in by the phone. */
  format?: (text: string) => string
  /** Shows how much has been written of what is possible. */
  maxLength?: number
  onLeave?: () => void
  type?: 'text' | 'email' | 'tel'
  inputMode?: HTMLAttributes<HTMLInputElement>['inputMode']
  autoComplete?: string
}

/** A field of a form under its label. Unless it is plain it is green once it is filled. What is wrong stands below it. */
export function FormField({
  label,
  value,
  onChanged,
  hintText,
  error,
  prefix,
  suffix,
  isEnabled = true,
  isPlain = false,
  format,
  maxLength,
  onLeave,
  ...input
}: FormFieldProps) {
  const id = useId()
  const [text, setText] = useFieldText(value)
  const write = (text: string) => {
    setText(text)
    onChanged?.(text)
  }
  const isFilled = value !== '' || !isEnabled
  const look = error ? 'wrong' : isPlain ? 'plain' : isFilled ? 'good' : 'neutral'
  return (
    <div className={styles.field} data-look={look}>
      <label htmlFor={id}>{label}</label>
      <div className={styles.box}>
        {prefix}
        <input
          {...input}
          id={id}
          maxLength={format ? undefined : maxLength}
          value={text}
          placeholder={hintText}
          disabled={!isEnabled}
          aria-invalid={look === 'wrong'}
          aria-describedby={error && `${id}-error`}
          onBlur={onLeave}
          onChange={({ target }) => write(format ? writeFormatted(target, format) : target.value)}
        />
        {suffix}
        {look === 'good' && <Icon icon={AppIcons.check} size={20} />}
        {look === 'wrong' && !isPlain && <Icon icon={AppIcons.alert} size={20} />}
      </div>
      {(error || maxLength) && (
        <div className={styles.below}>
          {error && (
            <p id={`${id}-error`} className={styles.error}>
              {error}
            </p>
          )}
          {maxLength && (
            <small aria-hidden>
              {value.length}/{maxLength}
            </small>
          )}
        </div>
      )}
    </div>
  )
}
