import { useSyncExternalStore, type CSSProperties, type ReactNode } from 'react'
import { device } from '@/app/core/device/device'
import { others } from '@/app/shared/domain/others'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { SharedTextAreaFieldWithOkAction } from '../shared_text_area_field_with_ok_action/shared_text_area_field_with_ok_action'
import styles from './reason_form.module.css'

interface ReasonFormProps {
  sign: ReactNode
  title: string
  question: string
  color: string
  reasons: readonly string[]
  selectedReason: string
  onSelectReason: (reason: string) => void
  /** The customer's own words. */
  otherReason: string
  onChangeOtherReason: (text: string) => void
  hintText: string
  noteText?: string
  maxLength: number
  /** Stays in sight under the reasons, except while the customer writes. */
  children: ReactNode
}

/** Asks a customer for one of several reasons. It fills a sheet, within a `KeyboardDoneOption`. */
export function ReasonForm(props: ReasonFormProps) {
  const { sign, title, question, color, reasons, selectedReason, onSelectReason, children } = props
  const isTyping = useSyncExternalStore(device.keyboard.listen, () => device.keyboard.state > 1)
  return (
    <div className={styles.form} data-is-typing={isTyping} style={{ '--biz': color } as CSSProperties}>
      <div className={styles.content}>
        <div className={styles.sign}>{sign}</div>
        <h2>{title}</h2>
        <p>{question}</p>
        <div role="radiogroup" aria-label={question}>
          {reasons.map((reason) => (
            <button
              key={reason}
              className={styles.reason}
              role="radio"
              aria-checked={reason === selectedReason}
              onClick={() => onSelectReason(reason)}
            >
              <span className="grow">{reason}</span>
              <span className={styles.tick}>
                <Icon icon={AppIcons.check} size={14} />
              </span>
            </button>
          ))}
        </div>
        {selectedReason === others && (
          <SharedTextAreaFieldWithOkAction
            hintText={props.hintText}
            value={props.otherReason}
            cursorColor={color}
            minLines={4}
            maxLines={8}
            maxLength={props.maxLength}
            noteText={props.noteText}
            onChanged={props.onChangeOtherReason}
          />
        )}
      </div>
      <div className={styles.foot}>{children}</div>
    </div>
  )
}
