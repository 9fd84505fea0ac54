import { useRef, useState, type CSSProperties } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { MerchantListScaffold } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_list_scaffold'
import { SearchHomeHint } from '@/app/features/marketplace/shared/presentation/widgets/search/search_home_hint'
import { SharedSearchBar } from '@/app/features/marketplace/shared/presentation/widgets/search/shared_search_bar'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import type { MerchantPairCategoryItems } from '../../data/models/merchant_pair_category_items'
import { MerchantDetailSearchCubit } from '../cubit/merchant_detail_search_cubit'
import { SelectedMerchantCubit } from '../cubit/selected_merchant_cubit'
import { CategoryChips } from '../widgets/category_chips'
import { MerchantDetailsItems } from '../widgets/merchant_details_items'
import styles from './merchant_details_search_page.module.css'

interface MerchantDetailsSearchPageProps {
  /** The catalogue to search. */
  listCategory: readonly MerchantPairCategoryItems[]
  /** The name of the merchant's business type. */
  businessType: string
}

/** Finds items in the catalogue of the selected merchant while the customer types. */
export default function MerchantDetailsSearchPage({ listCategory, businessType }: MerchantDetailsSearchPageProps) {
  useScreenName('zuvi_page_merchant_search')
  const [search] = useState(() => new MerchantDetailSearchCubit(listCategory))
  return (
    <CubitProvider type={MerchantDetailSearchCubit} value={search}>
      <MerchantDetailsSearchView businessType={businessType} />
    </CubitProvider>
  )
}

function MerchantDetailsSearchView({ businessType }: Pick<MerchantDetailsSearchPageProps, 'businessType'>) {
  const search = useCubit(MerchantDetailSearchCubit)
  const merchantColor = useCubitState(SelectedMerchantCubit, (state) => state.merchantColor)
  const [text, setText] = useState('')
  useCubitListener(MerchantDetailSearchCubit, ({ query }) => {
    if (query.length > 2) new ZuviAnalytics().logMarketplaceMerchantSearch(businessType, query)
  })
  const change = (text: string) => {
    setText(text)
    search.search(text)
  }
  return (
    <div style={{ '--biz': merchantColor, height: '100%' } as CSSProperties} onPointerDown={leaveField}>
      <MerchantListScaffold
        color={merchantColor}
        header={
          <header className={styles.bar}>
            <SharedSearchBar text={text} hintText={translate('merchant_details_search_hint')} onChanged={change} />
          </header>
        }
      >
        <Results text={text} />
      </MerchantListScaffold>
    </div>
  )
}

function leaveField({ target }: { target: EventTarget }): void {
  if (!(target as Element).closest('form')) closeKeyboard()
}

function Results({ text }: { text: string }) {
  const search = useCubit(MerchantDetailSearchCubit)
  const state = useCubitState(MerchantDetailSearchCubit)
  const { query, products, categories, subCategories, selectedCategories, selectedSubCategories, isNarrowed } = state
  const scroller = useRef<HTMLDivElement>(null)
  if (!query || (!products.length && !isNarrowed)) {
    return (
      <div className={styles.hint}>
        {query ? (
          <SearchNoItems query={query} suffix="." />
        ) : (
          <SearchHomeHint color="var(--ink-gone)">{translate('merchant_details_search_initial')}</SearchHomeHint>
        )}
      </div>
    )
  }
  return (
    <div ref={scroller} className={styles.results}>
      <div className={styles.found}>
        <CategoryChips
          title={translate('merchant_details_search_relevant_categories')}
          categories={categories}
          selected={selectedCategories}
          onTap={({ categoryId }) => search.addFilter(text, { categoryId })}
        />
        <CategoryChips
          title={translate('merchant_details_search_relevant_subcategories')}
          categories={subCategories}
          selected={selectedSubCategories}
          onTap={({ id }) => search.addFilter(text, { subCategoryId: id })}
        />
        <h2 className={styles.title} aria-live="polite">
          {translate('merchant_details_search_results')}
        </h2>
        {!products.length && (
          <SearchNoItems query={text} suffix={` ${translate('merchant_details_search_no_found_title_expanded')}`} />
        )}
      </div>
      <MerchantDetailsItems items={products} scroller={scroller} isFirst />
    </div>
  )
}

function SearchNoItems({ query, suffix }: { query: string; suffix: string }) {
  return (
    <SearchHomeHint color="var(--delete)">
      <strong>
        {translate('merchant_details_search_no_found_title').replaceAll('?', () => query)}
        {suffix}
      </strong>
      {translate('merchant_details_search_no_found_desc')}
    </SearchHomeHint>
  )
}
