import type { ComponentType } from 'react'
import { translate } from '@/app/core/localization/translate'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import type { SearchHomePaginationModel } from '../../data/models/search_home_pagination_model'
import { SearchHomeNoResultsFound } from './search_home_no_results_found'
import styles from './search_home_scrollable_card_list.module.css'

export interface CardsProps<Entry> {
  entries: readonly Entry[]
  /** Given as long as there are more entries than these. */
  onNextPage?: () => void
}

interface SearchHomeScrollableCardListProps<Entry> {
  query: string
  pagination: SearchHomePaginationModel<Entry>
  Cards: ComponentType<CardsProps<Entry>>
  onNextPage: () => void
}

export function SearchHomeScrollableCardList<Entry>({
  query,
  pagination,
  Cards,
  onNextPage,
}: SearchHomeScrollableCardListProps<Entry>) {
  const { iterable, nextIndex, hasReachedMax } = pagination
  if (nextIndex === 1) {
    return (
      <div className={styles.loading}>
        <Spinner size={26} stroke={3} color="var(--brand-line)" />
      </div>
    )
  }
  if (iterable.length === 0) return <SearchHomeNoResultsFound text={query} />
  return (
    <>
      <h2 className={styles.title} aria-live="polite">
        {translate('search_home_results')}
      </h2>
      <div className={styles.cards}>
        <Cards entries={iterable} onNextPage={hasReachedMax ? undefined : onNextPage} />
      </div>
    </>
  )
}
