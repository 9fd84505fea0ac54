import { useEffect, useRef } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { closeKeyboard } from '@/app/utils/close_keyboard'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { SearchCubit } from '../cubit/search_cubit'
import styles from './search_home_search_bar.module.css'

interface SearchHomeSearchBarProps {
  text: string
  hintText: string
  onChanged: (text: string) => void
  onSubmitted: () => void
}

/** Takes the focus, and with it the keyboard, once the page has arrived. */
export function SearchHomeSearchBar({ text, hintText, onChanged, onSubmitted }: SearchHomeSearchBarProps) {
  const search = useCubit(SearchCubit)
  const field = useRef<HTMLInputElement>(null)
  useEffect(() => {
    // Whoever has tapped a recent search by then wants to see what it finds.
    const timer = setTimeout(() => search.showRecents && field.current?.focus(), 300)
    return () => clearTimeout(timer)
  }, [search])

  const change = (text: string) => {
    onChanged(text)
    search.changeShowRecents()
  }
  return (
    <form
      className={styles.bar}
      role="search"
      onSubmit={(event) => {
        event.preventDefault()
        onSubmitted()
      }}
    >
      <button type="button" className="touch" aria-label={translate('back')} onClick={goBack}>
        <Icon icon={AppIcons.arrowLeft} size={30} />
      </button>
      <input
        ref={field}
        type="search"
        enterKeyHint="search"
        value={text}
        placeholder={hintText}
        aria-label={hintText}
        onFocus={() => search.changeShowRecents()}
        onChange={({ target }) => change(target.value)}
      />
      <button
        type="button"
        className="touch"
        aria-label={translate('clear_text')}
        onClick={() => {
          field.current?.focus()
          change('')
        }}
      >
        <Icon icon={AppIcons.close} size={30} />
      </button>
    </form>
  )
}

function goBack(): void {
  closeKeyboard()
  ZuviRouter.popOnly()
}
