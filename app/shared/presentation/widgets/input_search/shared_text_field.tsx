import { useState, type CSSProperties } from 'react'
import { translate } from '@/app/core/localization/translate'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './shared_text_field.module.css'
import { useFieldText } from './use_field_text'

export interface SharedTextFieldProps {
  value?: string
  hintText: string
  color?: string
  /** That of the text, if not given. */
  hintColor?: string
  cursorColor?: string
  fillColor?: string
  borderColor: string
  /** The border while the field has no focus. */
  enabledBorderColor?: string
  /** It only looks like a field, and may lead to one. */
  readOnly?: boolean
  autofocus?: boolean
  onTap?: () => void
  onChanged?: (text: string) => void
  /** Empties `value`. Without it there is no sign for that. */
  onClear?: () => void
}

/** A field of one line. */
export function SharedTextField({
  value = '',
  hintText,
  color = '#415465',
  hintColor = color,
  cursorColor = 'var(--brand)',
  fillColor,
  borderColor,
  enabledBorderColor = borderColor,
  readOnly,
  autofocus,
  onTap,
  onChanged,
  onClear,
}: SharedTextFieldProps) {
  const [text, setText] = useFieldText(value)
  // The sign follows what the customer does, not what others write into the field.
  const [hasText, setHasText] = useState(value !== '')
  const [isClearing, setIsClearing] = useState(false)
  if (isClearing && text === '') {
    setIsClearing(false)
    setHasText(false)
  }
  const colors = {
    color,
    backgroundColor: fillColor,
    '--hint': hintColor,
    '--cursor': cursorColor,
    '--focused': borderColor,
    '--enabled': enabledBorderColor,
  } as CSSProperties

  const Shown = onTap ? 'button' : 'p'
  return (
    <div className={styles.field} style={colors}>
      {readOnly ? (
        <Shown className={`one ${styles.text}`} data-is-hint={value === ''} onClick={onTap}>
          {value || hintText}
        </Shown>
      ) : (
        <input
          className={styles.text}
          value={text}
          placeholder={hintText}
          aria-label={hintText}
          autoFocus={autofocus}
          onChange={({ target }) => {
            setText(target.value)
            onChanged?.(target.value)
            setHasText(target.value !== '')
            setIsClearing(false)
          }}
        />
      )}
      {hasText && onClear && (
        <button
          className={styles.clear}
          aria-label={translate('clear_text')}
          onClick={() => {
            onClear()
            setIsClearing(true)
          }}
        >
          <Icon icon={AppIcons.close} size={22} />
        </button>
      )}
    </div>
  )
}
