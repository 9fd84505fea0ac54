import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { FilterButton } from '@/app/shared/presentation/widgets/filters/filter_button'
import { OrderHistoryCubit } from '../../cubit/order_history_cubit'
import { showOrderHistoryFilterModal } from './order_history_filter_modal'
import styles from './title_order_progress.module.css'

/** A title within the history, with the way to its filters. */
export function TitleOrderProgress({ title, hasFilters = true }: { title?: string; hasFilters?: boolean }) {
  const history = useCubit(OrderHistoryCubit)
  const count = useCubitState(OrderHistoryCubit, ({ filter }) => filter.numberOfFiltersApplied)
  return (
    <div className={styles.line}>
      <h2>{title}</h2>
      {hasFilters && (
        <button className={`touch ${styles.filters}`} onClick={() => showOrderHistoryFilterModal(history)}>
          <FilterButton count={count} color="var(--biz)" />
        </button>
      )}
    </div>
  )
}
