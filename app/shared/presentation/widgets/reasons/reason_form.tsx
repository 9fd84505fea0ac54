import { useSyncExternalStore, type CSSProperties, type ReactNode } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { device } from '@/app/core/device/device'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { others, ReasonCubit } from '../../cubit/reason_cubit'
import { SharedTextAreaFieldWithOkAction } from '../shared_text_area_field_with_ok_action/shared_text_area_field_with_ok_action'
import styles from './reason_form.module.css'

interface ReasonFormProps {
  sign: ReactNode
  title: string
  question: string
  color: string
  hintText: string
  noteText?: string
  maxLength: number
  /** Stays in sight under the reasons, except while the customer writes. */
  children: ReactNode
}

/** It opens below the last reason, where most screens end. */
const showField = (field: HTMLElement | null) => field?.scrollIntoView({ behavior: 'smooth', block: 'nearest' })

/** Asks for the reason that a `ReasonCubit` wants. It fills a sheet, within a `KeyboardDoneOption`. */
export function ReasonForm({ sign, title, question, color, children, ...ownWords }: ReasonFormProps) {
  const cubit = useCubit(ReasonCubit)
  const { reasons, selectedReason, otherReason } = useCubitState(ReasonCubit)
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
              onClick={() => cubit.setSelectedReason(reason)}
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
            {...ownWords}
            ref={showField}
            label={others}
            value={otherReason}
            cursorColor={color}
            minLines={4}
            maxLines={8}
            onChanged={(text) => cubit.setOtherReason(text)}
          />
        )}
      </div>
      <div className={styles.foot}>{children}</div>
    </div>
  )
}
