/*
 * Draws a switch that keeps no state: a tap hands the opposite of `value` to `onChanged`, and
 * nothing moves until the caller passes the new `value` back.
 */
import styles from './app_switch.module.css'

interface AppSwitchProps {
  /** What a screen reader says. */
  label: string
  value: boolean
  onChanged: (value: boolean) => void
  /**
   * Used only while `value` is true; otherwise, or if not given, no inline background is set and
   * the stylesheet's applies.
   */
  activeColor?: string
}

export function AppSwitch({ label, value, onChanged, activeColor }: AppSwitchProps) {
  return (
    <button
      type="button"
      className={styles.switch}
      role="switch"
      aria-label={label}
      aria-checked={value}
      style={{ background: value ? activeColor : undefined }}
      onClick={() => onChanged(!value)}
    />
  )
}
