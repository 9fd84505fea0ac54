import type { ReactNode } from 'react'
import { AppIcons } from '../../icons/app_icons'
import { Icon } from '../../icons/icon'
import styles from './radio_button.module.css'

/** The two ways to schedule an errand, and neither. */
export enum RefuseMethod {
  empty = 'RefuseMethod.empty',
  option1 = 'RefuseMethod.option1',
  option2 = 'RefuseMethod.option2',
}

interface RadioButtonProps<T> {
  /** What a screen reader says. */
  label: string
  value: T
  groupValue: T
  /** Also told when it is chosen already. */
  onChanged: (value: T) => void
}

export function RadioButton<T>({ label, value, groupValue, onChanged }: RadioButtonProps<T>) {
  return (
    <button
      className={styles.radio}
      role="radio"
      aria-label={label}
      aria-checked={value === groupValue}
      onClick={() => onChanged(value)}
    >
      <Icon icon={AppIcons.check} size={20} />
    </button>
  )
}

interface LabeledRadioProps extends RadioButtonProps<RefuseMethod> {
  leading: ReactNode
  /** What stands in the row: by default its label. */
  children?: ReactNode
  showDivider?: boolean
}

/** A row to choose by tapping anywhere on it. */
export function LabeledRadio({ leading, children, showDivider, ...radio }: LabeledRadioProps) {
  const { label, value, groupValue, onChanged } = radio
  return (
    <div className={styles.labeled}>
      <div
        className={styles.row}
        onClick={({ target }) => {
          const isOnButton = (target as Element).closest('button')
          if (!isOnButton && value !== groupValue) onChanged(value)
        }}
      >
        {leading}
        <div className={styles.label}>{children ?? label}</div>
        <RadioButton {...radio} />
      </div>
      {showDivider && <hr />}
    </div>
  )
}
