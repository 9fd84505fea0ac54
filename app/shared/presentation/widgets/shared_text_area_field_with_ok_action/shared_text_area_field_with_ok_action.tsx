import { useId, type CSSProperties, type Ref } from 'react'
import { useFieldText } from '../input_search/use_field_text'
import styles from './shared_text_area_field_with_ok_action.module.css'

interface SharedTextAreaFieldWithOkActionProps {
  ref?: Ref<HTMLTextAreaElement>
  /** What stands over it. */
  label: string
  value?: string
  hintText: string
  cursorColor?: string
  /** It grows with its text from so many lines to so many. */
  minLines?: number
  maxLines: number
  maxLength: number
  /** What the text must be like. */
  noteText?: string
  onTap?: () => void
  onChanged?: (text: string) => void
}

/** A field for comments and instructions. `KeyboardDoneOption` around it gives the keyboard its OK. */
export function SharedTextAreaFieldWithOkAction({
  ref,
  label,
  value = '',
  hintText,
  cursorColor = 'var(--brand)',
  minLines = 2,
  maxLines,
  maxLength,
  noteText,
  onTap,
  onChanged,
}: SharedTextAreaFieldWithOkActionProps) {
  const noteId = useId()
  const [text, setText] = useFieldText(value)
  const style = { caretColor: cursorColor, '--min-lines': minLines, '--max-lines': maxLines } as CSSProperties
  return (
    <label className={styles.field}>
      <textarea
        ref={ref}
        value={text}
        placeholder={hintText}
        aria-label={label}
        aria-describedby={noteId}
        maxLength={maxLength}
        style={style}
        onClick={onTap}
        onChange={({ target }) => {
          setText(target.value)
          onChanged?.(target.value)
        }}
      />
      <small id={noteId}>
        {noteText}
        <span aria-hidden>
          {text.length}/{maxLength}
        </span>
      </small>
    </label>
  )
}
