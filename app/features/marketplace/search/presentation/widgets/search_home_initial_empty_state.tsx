import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SearchHomeHint } from '@/app/features/marketplace/shared/presentation/widgets/search/search_home_hint'
import { SearchCubit } from '../cubit/search_cubit'
import styles from './search_home_initial_empty_state.module.css'

/** Before a search: what can be found, and what was searched for lately. */
export function SearchHomeInitialEmptyState({ onSearch }: { onSearch: (query: string) => void }) {
  const recentQueries = useCubitState(SearchCubit, (state) => state.recentQueries)
  return (
    <div className={styles.start}>
      <SearchHomeHint color="var(--ink-gone)">{translate('search_home_items_merchants_category')}</SearchHomeHint>
      {recentQueries.length > 0 && (
        <section>
          <h2>{translate('search_home_recents')}</h2>
          {recentQueries.map((query) => (
            <button key={query} className="one" onClick={() => onSearch(query)}>
              {query}
            </button>
          ))}
        </section>
      )}
    </div>
  )
}
