import { useId } from 'react'
import styles from './favorite_location_input.module.css'

interface FavoriteLocationInputProps {
  label: string
  hint: string
  value: string
  maxLength: number
  lines?: number
  /** Shows how much has been written of what is possible. */
  hasCounter?: boolean
  onChanged: (text: string) => void
}

/** One detail of a saved address. */
export function FavoriteLocationInput({
  label,
  hint,
  value,
  maxLength,
  lines = 1,
  hasCounter = false,
  onChanged,
}: FavoriteLocationInputProps) {
  const id = useId()
  const Field = lines > 1 ? 'textarea' : 'input'
  return (
    <div className={styles.field}>
      <label htmlFor={id}>{label}</label>
      <Field
        id={id}
        value={value}
        placeholder={hint}
        maxLength={maxLength}
        rows={lines > 1 ? lines : undefined}
        onChange={({ target }: { target: { value: string } }) => onChanged(target.value)}
      />
      {hasCounter && (
        <small aria-hidden>
          {value.length}/{maxLength}
        </small>
      )}
    </div>
  )
}
