import { useEffect, useEffectEvent, useRef } from 'react'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { BackButton } from '../header/back_button'
import styles from './shared_search_bar.module.css'

interface SharedSearchBarProps {
  text: string
  hintText: string
  /** Also told when the field is emptied. */
  onChanged: (text: string) => void
  onTap?: () => void
  onSubmitted?: () => void
  /** Whether there is a sign that empties the field; by default while there is something in it. */
  showClear?: boolean
}

/** The field of a search page, with the way back. It takes the focus, and with it the keyboard, once the page has arrived. */
export function SharedSearchBar({
  text,
  hintText,
  onChanged,
  onTap,
  onSubmitted,
  showClear = text !== '',
}: SharedSearchBarProps) {
  const page = usePage()
  const field = useRef<HTMLInputElement>(null)
  // Whoever has found something to search for by then wants to see what it finds.
  const focus = useEffectEvent(() => text === '' && field.current?.focus())
  useEffect(() => {
    const timer = setTimeout(() => focus(), 300)
    return () => clearTimeout(timer)
  }, [])
  const goBack = () => {
    closeKeyboard()
    page.close()
  }
  return (
    <form
      className={styles.bar}
      role="search"
      onSubmit={(event) => {
        event.preventDefault()
        closeKeyboard()
        onSubmitted?.()
      }}
    >
      <BackButton size={24} onTap={goBack} />
      <input
        ref={field}
        type="search"
        enterKeyHint="search"
        value={text}
        placeholder={hintText}
        aria-label={hintText}
        onClick={onTap}
        onChange={({ target }) => onChanged(target.value)}
      />
      {showClear && (
        <button
          type="button"
          className="touch"
          aria-label={translate('clear_text')}
          onClick={() => {
            field.current?.focus()
            onChanged('')
          }}
        >
          <Icon icon={AppIcons.close} size={30} />
        </button>
      )}
    </form>
  )
}
