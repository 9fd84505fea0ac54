import { useState, type CSSProperties } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { SharedCartFloatingWidget } from '@/app/features/marketplace/cart/presentation/widgets/shared_cart_floating_widget'
import { hintFor } from '@/app/features/marketplace/shared/presentation/widgets/search/hint_for'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { SearchCubit } from '../cubit/search_cubit'
import { SearchHomeItemsCubit } from '../cubit/search_home_items_cubit'
import { SearchHomeMainBuilder } from '../widgets/search_home_main_builder'
import { SearchHomeSearchBar } from '../widgets/search_home_search_bar'
import styles from './search_home_page.module.css'

interface SearchHomePageProps {
  /** Without one, the page searches in all. */
  businessTypeId: string | undefined
}

/** Finds merchants and items by one text. */
export default function SearchHomePage({ businessTypeId }: SearchHomePageProps) {
  useScreenName('zuvi_page_home_search')
  return (
    <CubitProvider type={SearchCubit} start={(cubit) => cubit.setBusinessTypeId(businessTypeId)}>
      <CubitProvider type={SearchHomeItemsCubit} start={(cubit) => cubit.setBusinessTypeId(businessTypeId)}>
        <SharedInternetMessageProvider>
          <SearchHomeFrame businessTypeId={businessTypeId} />
          <SharedCartFloatingWidget />
        </SharedInternetMessageProvider>
      </CubitProvider>
    </CubitProvider>
  )
}

const { home, getColorFromBusinessId } = BusinessTypeConstanst

function SearchHomeFrame({ businessTypeId }: SearchHomePageProps) {
  const merchants = useCubit(SearchCubit)
  const items = useCubit(SearchHomeItemsCubit)
  const [text, setText] = useState('')
  const search = (query: string) => {
    setText(query)
    closeKeyboard()
    void merchants.searchQuery(query)
    void items.searchQuery(query)
  }
  const submit = () => {
    new ZuviAnalytics().logMarketplaceSearch({ search: text })
    if (text.trim()) search(text)
  }
  const band = getColorFromBusinessId(businessTypeId ?? home)
  // One business type colours all that searches and loads.
  const colors =
    businessTypeId === undefined
      ? { '--band': band, '--biz': 'var(--brand)' }
      : { '--band': band, '--biz': band, '--brand-line': band }
  return (
    <div className={styles.page} style={colors as CSSProperties}>
      <SearchHomeSearchBar text={text} hintText={hintFor(businessTypeId)} onChanged={setText} onSubmitted={submit} />
      <main className={styles.panel} onPointerDown={closeKeyboard}>
        <SearchHomeMainBuilder onSearch={search} />
      </main>
    </div>
  )
}
