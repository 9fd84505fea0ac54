import { useRef, useState } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import {
  SharedSearchInputAddress,
  type SharedSearchInputAddressProps,
} from '@/app/shared/presentation/widgets/input_search/shared_search_input_address'
import { useDebounced } from '@/app/utils/hooks/use_debounced'
import { SearchMapCubit } from '../cubit/search_map_cubit'
import styles from './location_search_input.module.css'

interface LocationSearchInputProps extends Partial<SharedSearchInputAddressProps> {
  /** What is searched for already. */
  search?: string
  /** How long typing must rest, in ms. */
  pause?: number
}

/** Searches for what the customer types, once that rests. */
export function LocationSearchInput({ search = '', pause = 900, onChanged, ...looks }: LocationSearchInputProps) {
  const searchMap = useCubit(SearchMapCubit)
  const [text, setText] = useState(search)
  const latest = useRef(search)
  const searchLater = useDebounced((query: string) => {
    if (latest.current.trim()) void searchMap.searchPlacesByText(query)
  }, pause)

  const change = (text: string) => {
    setText(text)
    onChanged?.(text)
    latest.current = text
    if (!text.trim()) return searchMap.emitInitial()
    searchMap.awaitWords()
    searchLater(text)
  }
  return (
    <search className={styles.field}>
      <SharedSearchInputAddress
        hintText={translate('profile_map_search_placeholder')}
        hintColor="var(--ink-soft)"
        fillColor="var(--paper)"
        borderColor="var(--brand)"
        enabledBorderColor="var(--line-strong)"
        {...looks}
        value={text}
        onChanged={change}
        onClear={() => change('')}
      />
    </search>
  )
}
