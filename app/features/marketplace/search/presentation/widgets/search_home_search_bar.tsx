import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { SharedSearchBar } from '@/app/features/marketplace/shared/presentation/widgets/search/shared_search_bar'
import { SearchCubit } from '../cubit/search_cubit'
import styles from './search_home_search_bar.module.css'

interface SearchHomeSearchBarProps {
  text: string
  hintText: string
  onChanged: (text: string) => void
  onSubmitted: () => void
}

/** Whoever taps the field sees the recent searches again; keys may only pass it. */
export function SearchHomeSearchBar({ onChanged, ...bar }: SearchHomeSearchBarProps) {
  const search = useCubit(SearchCubit)
  const change = (text: string) => {
    onChanged(text)
    search.changeShowRecents()
  }
  return (
    <div className={styles.place}>
      <SharedSearchBar {...bar} onChanged={change} onTap={() => search.changeShowRecents()} showClear />
    </div>
  )
}
