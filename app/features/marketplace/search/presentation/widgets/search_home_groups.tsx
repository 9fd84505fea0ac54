import { useState, type ComponentType } from 'react'
import type { Value } from '@/app/core/model/value'
import type { GroupedSearchCubit } from '../cubit/grouped_search_cubit'
import type { SearchState } from '../cubit/search_state'
import { SearchHomeCategories } from './search_home_categories'
import styles from './search_home_groups.module.css'
import type { CardsProps } from './search_home_scrollable_card_list'
import { showTappedTab } from './show_tapped_tab'
import { useFillTab } from './use_fill_tab'

export interface SearchHomeGroupsProps<Entry extends Value> {
  cubit: GroupedSearchCubit<Entry>
  state: SearchState<Entry>
  /** Draws the list. */
  Cards: ComponentType<CardsProps<Entry>>
}

/** What one search has found, with a tab for each business type unless it kept to one. */
export function SearchHomeGroups<Entry extends Value>({ cubit, state, Cards }: SearchHomeGroupsProps<Entry>) {
  const [selected, setSelected] = useState(0)
  const fillTab = useFillTab()
  const group = state.businessTypes[selected]!
  const select = (index: number) => {
    if (index === selected) return
    setSelected(index)
    void fillTab(() => cubit.searchMerchantsFromBusinessType(index, true))
  }
  return (
    <div className={styles.column}>
      {cubit.businessTypeId === undefined && (
        <div className={styles.tabs} role="tablist" onClick={showTappedTab}>
          {state.businessTypes.map(({ businessType: { id, name } }, index) => (
            <button key={id} role="tab" aria-selected={index === selected} onClick={() => select(index)}>
              {name}
            </button>
          ))}
        </div>
      )}
      <SearchHomeCategories
        key={group.businessType.id}
        cubit={cubit}
        state={state}
        Cards={Cards}
        group={group}
        onNextPage={() => void cubit.searchMerchantsFromBusinessType(selected, false)}
      />
    </div>
  )
}
