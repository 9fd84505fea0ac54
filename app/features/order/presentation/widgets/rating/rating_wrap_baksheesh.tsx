import { useState } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { shortMoney } from '@/app/utils/text/money'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { RatingCubit } from '../../cubit/rating_cubit'
import { isTipAllowed } from '../../cubit/rating_state'
import { RatingChips } from './rating_chips'
import styles from './rating_wrap_baksheesh.module.css'

const dollars = (cents: number) => (cents / 100).toFixed(2)

/** Offers to tip the courier: one of some amounts, or any other. */
export function RatingWrapBaksheesh({ color }: { color: string }) {
  const rating = useCubit(RatingCubit)
  const { tips, tip } = useCubitState(RatingCubit)
  const [hasOwnAmount, setHasOwnAmount] = useState(false)
  const chips = new Map(tips.map((cents) => [shortMoney(cents / 100), cents]))
  const selected = [...chips.keys()].filter((text) => !hasOwnAmount && chips.get(text) === tip)

  const chooseChip = (text: string) => {
    closeKeyboard()
    setHasOwnAmount(false)
    rating.setTip(selected.includes(text) ? 0 : chips.get(text)!)
  }
  const setOwnAmount = (cents: number | undefined) => {
    setHasOwnAmount(cents !== undefined)
    rating.setTip(cents ?? 0)
  }
  return (
    <div className={styles.tip}>
      <h3>{translate('rating_tip')}</h3>
      <RatingChips texts={[...chips.keys()]} selected={selected} color={color} onTap={chooseChip} />
      <p className={styles.more}>{translate('rating_addmore')}</p>
      <RatingTextField cents={hasOwnAmount ? tip : undefined} color={color} onChanged={setOwnAmount} />
    </div>
  )
}

interface RatingTextFieldProps {
  /** Nothing while the field is empty. */
  cents: number | undefined
  color: string
  onChanged: (cents: number | undefined) => void
}

/** An amount that is typed from the right, as its cents. */
function RatingTextField({ cents, color, onChanged }: RatingTextFieldProps) {
  const [isFocused, setIsFocused] = useState(false)
  const isWrong = cents !== undefined && cents > 0 && !isTipAllowed(cents) && (cents > 100 || !isFocused)
  const text = cents === undefined ? '' : dollars(cents)

  const type = (field: HTMLInputElement) => {
    const typed = Number(field.value.replaceAll(/\D/g, ''))
    // What would be a hundred dollars or more is not taken.
    const taken = typed < 10_000 ? typed : (cents ?? 0)
    field.value = dollars(taken)
    field.setSelectionRange(field.value.length, field.value.length)
    onChanged(taken)
  }
  return (
    <div className={styles.own} data-is-wrong={isWrong}>
      <Icon icon={AppIcons.dollarCircle} size={20} color={isWrong ? 'var(--delete)' : cents ? color : undefined} />
      <input
        inputMode="decimal"
        placeholder="5.00"
        aria-label={translate('rating_addmore')}
        aria-invalid={isWrong}
        value={text}
        style={{ caretColor: color }}
        onFocus={() => {
          setIsFocused(true)
          if (cents === undefined) onChanged(0)
        }}
        onBlur={() => {
          setIsFocused(false)
          if (cents === 0) onChanged(undefined)
        }}
        onSelect={({ currentTarget }) => {
          const end = currentTarget.value.length
          if (currentTarget.selectionStart !== end) currentTarget.setSelectionRange(end, end)
        }}
        onChange={({ target }) => type(target)}
      />
      {cents !== undefined && (
        <button
          className="touch"
          aria-label={translate('clear_text')}
          // It goes with the field's focus while there is nothing to clear.
          tabIndex={cents ? 0 : -1}
          onClick={() => onChanged(undefined)}
        >
          <Icon icon={AppIcons.close} size={16} color="var(--night)" />
        </button>
      )}
      {isWrong && <small role="alert">{translate('cost_max')}</small>}
    </div>
  )
}
