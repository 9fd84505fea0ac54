import { useId, type HTMLAttributes, type ReactNode } from 'react'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './form_field.module.css'

interface FormFieldProps {
  label: string
  value: string
  onChanged?: (text: string) => void
  hintText?: string
  /** What is wrong with the value. */
  error?: string
  /** Stands before the text, inside the field. */
  prefix?: ReactNode
  isEnabled?: boolean
  type?: 'text' | 'email' | 'tel'
  inputMode?: HTMLAttributes<HTMLInputElement>['inputMode']
  autoComplete?: string
}

/** A field of a form under its label. It is green once it is filled, and red with what is wrong below it. */
export function FormField({
  label,
  value,
  onChanged,
  hintText,
  error,
  prefix,
  isEnabled = true,
  ...input
}: FormFieldProps) {
  const id = useId()
  const isFilled = value !== '' || !isEnabled
  const look = error ? 'wrong' : isFilled ? 'good' : 'neutral'
  return (
    <div className={styles.field} data-look={look}>
      <label htmlFor={id}>{label}</label>
      <div className={styles.box}>
        {prefix}
        <input
          {...input}
          id={id}
          value={value}
          placeholder={hintText}
          disabled={!isEnabled}
          aria-invalid={look === 'wrong'}
          aria-describedby={error && `${id}-error`}
          onChange={({ target }) => onChanged?.(target.value)}
        />
        {look === 'good' && <Icon icon={AppIcons.check} size={20} />}
        {look === 'wrong' && <Icon icon={AppIcons.alert} size={20} />}
      </div>
      {error && (
        <p id={`${id}-error`} className={styles.error}>
          {error}
        </p>
      )}
    </div>
  )
}
