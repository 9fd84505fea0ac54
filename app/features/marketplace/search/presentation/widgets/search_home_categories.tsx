import { useState } from 'react'
import type { Value } from '@/app/core/model/value'
import type { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import { SharedMerchantCategory } from '@/app/features/marketplace/shared/presentation/widgets/merchants/shared_merchant_category'
import type { BusinessTypeSearchGenericModel } from '../../data/models/business_type_search_model'
import { SearchHomePaginationModel } from '../../data/models/search_home_pagination_model'
import styles from './search_home_categories.module.css'
import type { SearchHomeGroupsProps } from './search_home_groups'
import { SearchHomeScrollableCardList } from './search_home_scrollable_card_list'
import { showTappedTab } from './show_tapped_tab'
import { useFillTab } from './use_fill_tab'

interface SearchHomeCategoriesProps<Entry extends Value> extends SearchHomeGroupsProps<Entry> {
  group: BusinessTypeSearchGenericModel<Entry>
  /** Loads more of the whole group. */
  onNextPage: () => void
}

/** What was found in one business type, all of it or that of one category. */
export function SearchHomeCategories<Entry extends Value>({
  cubit,
  state,
  Cards,
  group,
  onNextPage,
}: SearchHomeCategoriesProps<Entry>) {
  const [selected, setSelected] = useState<CategoryModel>()
  const fillTab = useFillTab()
  const { businessType, categories } = group
  const pagination = selected
    ? (state.categoriesPagination.get(selected.id) ?? new SearchHomePaginationModel<Entry>())
    : group.pagination
  const select = (category: CategoryModel | undefined) => {
    setSelected(category)
    if (category) void fillTab(() => cubit.searchMerchantsFromCategory(category, true))
  }
  return (
    <>
      {categories.length > 1 && (
        <div className={styles.row} onClick={showTappedTab}>
          {[undefined, ...categories].map((category) => (
            <SharedMerchantCategory
              key={category?.id ?? ''}
              category={category}
              businessTypeId={businessType.id}
              isSelected={category?.id === selected?.id}
              onTap={() => select(category)}
            />
          ))}
        </div>
      )}
      <SearchHomeScrollableCardList
        key={selected?.id}
        query={state.query}
        pagination={pagination}
        Cards={Cards}
        onNextPage={selected ? () => void cubit.searchMerchantsFromCategory(selected, false) : onNextPage}
      />
    </>
  )
}
