import { useRef, useState } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SharedSearchInputAddress } from '@/app/shared/presentation/widgets/input_search/shared_search_input_address'
import { useDebounced } from '@/app/utils/hooks/use_debounced'
import { SearchMapCubit } from '../cubit/search_map_cubit'
import styles from './location_search_input.module.css'

/** Searches for what the customer types, once that rests. */
export function LocationSearchInput({ search }: { search: string }) {
  const searchMap = useCubit(SearchMapCubit)
  const [text, setText] = useState(search)
  const latest = useRef(search)
  const searchLater = useDebounced((query: string) => {
    if (latest.current.trim()) void searchMap.searchPlacesByText(query)
  }, 900)

  const change = (text: string) => {
    setText(text)
    latest.current = text
    if (text.trim()) searchLater(text)
    else searchMap.emitInitial()
  }
  return (
    <search className={styles.field}>
      <SharedSearchInputAddress
        value={text}
        hintText={translate('profile_map_search_placeholder')}
        hintColor="var(--ink-soft)"
        fillColor="var(--paper)"
        borderColor="var(--brand)"
        enabledBorderColor="var(--line-strong)"
        onChanged={change}
        onClear={() => change('')}
      />
    </search>
  )
}
