import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { useDeliveryPlace } from '@/app/features/location/presentation/cubit/use_delivery_place'
import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import {
  HomeListEnd,
  HomeMerchantCards,
} from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_cards'
import { NoPlacePanel } from '@/app/features/marketplace/shared/presentation/widgets/merchants/no_place_panel'
import { VirtualList } from '@/app/shared/presentation/widgets/lists/virtual_list'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { searchHomeViewOf } from '../../utils/search_home_view'
import { SearchCubit } from '../cubit/search_cubit'
import { SearchHomeItemsCubit } from '../cubit/search_home_items_cubit'
import type { SearchState } from '../cubit/search_state'
import { SearchHomeGroups } from './search_home_groups'
import { SearchHomeInitialEmptyState } from './search_home_initial_empty_state'
import { SearchHomeLoadedView } from './search_home_loaded_view'
import { SearchHomeLoadingView } from './search_home_loading_view'
import styles from './search_home_main_builder.module.css'
import { SearchHomeNoResultsFound } from './search_home_no_results_found'
import type { CardsProps } from './search_home_scrollable_card_list'
import { SearchMerchantItemCard } from './search_merchant_item_card'

/** What the two searches of the page have come to. */
export function SearchHomeMainBuilder({ onSearch }: { onSearch: (query: string) => void }) {
  const internet = useCubit(InternetCubit)
  const merchants = useCubit(SearchCubit)
  const items = useCubit(SearchHomeItemsCubit)
  const merchantsState = useCubitState(SearchCubit)
  const itemsState = useCubitState(SearchHomeItemsCubit)
  const { businessTypeId } = merchants

  const retry = async () => {
    const isOffline = businessTypeId === undefined && !(await internet.hasConnection())
    void merchants.retrySearch()
    void items.retrySearch({ fromErrorMsg: isOffline })
  }

  const view = searchHomeViewOf(merchantsState.status, itemsState.status, businessTypeId)
  const place = useDeliveryPlace(() => {
    if (view === 'initial') return
    void merchants.retrySearch({ fromErrorMsg: false })
    void items.retrySearch({ fromErrorMsg: false })
  })
  if (view === 'initial') return <SearchHomeInitialEmptyState onSearch={onSearch} />
  if (place === 'missing') {
    return (
      <div className={styles.location}>
        <NoPlacePanel />
      </div>
    )
  }
  if (view === 'loading' || place === 'finding') return <SearchHomeLoadingView />
  if (view === 'failed') {
    return (
      <FailurePanel
        color={
          businessTypeId === undefined ? 'var(--brand)' : BusinessTypeConstanst.getColorFromBusinessId(businessTypeId)
        }
        isLoading={merchantsState.isRetrying || itemsState.isRetrying}
        onRetry={() => void retry()}
      />
    )
  }

  const ofMerchants = hasFound(merchantsState) && (
    <SearchHomeGroups cubit={merchants} state={merchantsState} Cards={MerchantCards} />
  )
  const ofItems = hasFound(itemsState) && <SearchHomeGroups cubit={items} state={itemsState} Cards={ItemCards} />
  if (ofMerchants && ofItems) return <SearchHomeLoadedView merchants={ofMerchants} items={ofItems} />
  return ofMerchants || ofItems || <SearchHomeNoResultsFound text={merchantsState.query} />
}

function hasFound({ status, businessTypes }: SearchState<unknown>): boolean {
  return status === 'loaded' && businessTypes.length > 0
}

const MerchantCards = ({ entries, onNextPage }: CardsProps<MerchantModel>) => (
  <HomeMerchantCards merchants={entries} gap={13} onNextPage={onNextPage} />
)

const ItemCards = ({ entries, onNextPage }: CardsProps<MerchantItemModel>) => (
  <VirtualList
    entries={entries}
    buildEntry={(item) => <SearchMerchantItemCard item={item} />}
    entryHeight={143}
    isMeasured
    gap={13}
    wideColumns={2}
    onNextPage={onNextPage}
  >
    <HomeListEnd hasMore={Boolean(onNextPage)} />
  </VirtualList>
)
