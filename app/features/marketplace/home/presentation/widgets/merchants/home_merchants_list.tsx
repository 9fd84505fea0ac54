import { useEffect } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { refreshDebts } from '@/app/features/debt/utils/refresh_debts'
import { useDeliveryPlace } from '@/app/features/location/presentation/use_delivery_place'
import type { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import { FilterModel } from '@/app/features/marketplace/merchants/data/models/filter_model'
import { HomeMerchantCards } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_cards'
import { HomeMerchantListLoadingState } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_list_loading_state'
import { NoPlacePanel } from '@/app/features/marketplace/shared/presentation/widgets/panels/no_place_panel'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { TabsnavigationStateNavigate } from '@/app/shared/presentation/cubit/tabsnavigation_state'
import { HomeCustomPullToRefresh } from '@/app/shared/presentation/widgets/lists/home_custom_pull_to_refresh'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { useLoggedOut } from '@/app/utils/hooks/use_logged_out'
import { useResumed } from '@/app/utils/hooks/use_resumed'
import { BannersCubit } from '../../cubit/banners_cubit'
import { CategoriesCubit } from '../../cubit/categories_cubit'
import { CategoriesStateError } from '../../cubit/categories_state'
import { MerchantFilterManagerCubit } from '../../cubit/merchant_filter_manager_cubit'
import { MerchantsCubit } from '../../cubit/merchants_cubit'
import {
  MerchantsStateError,
  MerchantsStateInitial,
  MerchantsStateLoaded,
  MerchantsStateLoading,
  type MerchantsState,
  type MerchantsStateLoadingPagination,
} from '../../cubit/merchants_state'
import { showMerchantFilter } from '../filters/merchant_filter'
import { HomePanelMessage } from '../panel/home_panel_message'
import { HomeMerchantCategoriesList } from './home_merchant_categories_list'
import styles from './home_merchants_list.module.css'
import { useCategoryLink } from './use_category_link'

/** The merchants of a business type near the customer, under the chips of its categories. */
export default function HomeMerchantsList({ businessType }: { businessType: BusinessTypeModel }) {
  const banners = useCubit(BannersCubit)
  const categories = useCubit(CategoriesCubit)
  const merchants = useCubit(MerchantsCubit)
  const filters = useCubit(MerchantFilterManagerCubit)
  const tabs = useCubit(TabsnavigationCubit)
  const state = useCubitState(MerchantsCubit)
  // Without its categories, the whole tab counts as failed.
  const haveCategoriesFailed = useCubitState(CategoriesCubit, (state) => state instanceof CategoriesStateError)
  const hasFailed = state instanceof MerchantsStateError || haveCategoriesFailed

  const refresh = () => {
    void categories.getBusinessCategoryRefresh(businessType)
    void merchants.emitFromPullToRefresh(businessType)
    banners.retry()
  }
  const retry = () => {
    if (merchants.state instanceof MerchantsStateError) void merchants.emitFromError(businessType)
    void categories.getBusinessCategory(businessType)
    banners.retry()
  }

  const place = useDeliveryPlace(() => {
    void categories.getBusinessCategory(businessType, { fromChangeLocation: true })
    merchants.setBusinessTypeCategory(businessType)
    void merchants.emitFromPullToRefresh(businessType)
  })
  const isCategoryToCome = useCategoryLink(businessType)
  useResumed(() => {
    if (isCategoryToCome) return
    void categories.refreshInPlace(businessType)
    void merchants.refreshInPlace(businessType)
  })
  useLoggedOut(refresh)
  useCubitListener(TabsnavigationCubit, (state) => {
    if (!(state instanceof TabsnavigationStateNavigate) || !state.navigate || !state.rebuild) return
    categories.changeSelectedCategoryName(translate('all_categories'))
    void merchants.getMerchantsByBusinessTypeAndPage(businessType, true, true)
    tabs.emitNotRebuild(state.index)
  })
  useCubitListener(MerchantFilterManagerCubit, ({ activeFilters }) => {
    void merchants.setFilters(activeFilters.get(businessType.id) ?? new FilterModel())
  })
  useEffect(() => {
    void merchants.setFilters(filters.state.activeFilters.get(businessType.id) ?? new FilterModel())
    if (place === 'known' && merchants.state instanceof MerchantsStateInitial && !isCategoryToCome) {
      void merchants.getMerchantsByBusinessTypeAndPage(businessType, true, true)
    }
  }, [merchants, filters, businessType, place, isCategoryToCome])

  if (place === 'missing') {
    return (
      <HomePanelMessage>
        <NoPlacePanel />
      </HomePanelMessage>
    )
  }
  if (hasFailed) {
    return (
      <HomePanelMessage>
        <FailurePanel onRetry={retry} />
      </HomePanelMessage>
    )
  }
  const isChangingAll =
    place === 'finding' ||
    state instanceof MerchantsStateInitial ||
    (state instanceof MerchantsStateLoading && !state.fromCategoryList)
  return (
    <div className={styles.column}>
      {!isEmptyForAll(state) && <HomeMerchantCategoriesList businessType={businessType} isLoading={isChangingAll} />}
      <div className={styles.merchants}>
        {'merchants' in state && !isChangingAll ? (
          <Merchants
            businessType={businessType}
            state={state}
            onRefresh={() => {
              refresh()
              void refreshDebts()
            }}
          />
        ) : (
          <HomeMerchantListLoadingState />
        )}
      </div>
    </div>
  )
}

type LoadedState = MerchantsStateLoaded | MerchantsStateLoadingPagination

/** Nothing of this kind reaches the customer, so there are no categories to choose from. */
function isEmptyForAll(state: MerchantsState): boolean {
  return (
    state instanceof MerchantsStateLoaded &&
    state.merchants.length === 0 &&
    state.filters.equals(new FilterModel()) &&
    !(state.businessTypeOrCategory instanceof CategoryModel)
  )
}

interface MerchantsProps {
  businessType: BusinessTypeModel
  state: LoadedState
  onRefresh: () => void
}

function Merchants({ businessType, state, onRefresh }: MerchantsProps) {
  const cubit = useCubit(MerchantsCubit)
  const filters = useCubit(MerchantFilterManagerCubit)
  const { merchants, hasReachedMax, businessTypeOrCategory } = state
  if (merchants.length === 0) {
    return (
      <HomePanelMessage>
        {isEmptyForAll(state) ? (
          <NoPlacePanel message={translate('merchant_empty_state_location_error')} />
        ) : state.filters.equals(new FilterModel()) ? (
          <MessagePanel message={translate('no_merchants')} />
        ) : (
          <MessagePanel
            message={translate('filters_message')}
            wayOut={translate('filters_modified')}
            onWayOut={() => showMerchantFilter(filters)}
          />
        )}
      </HomePanelMessage>
    )
  }
  const loadNextPage = () => {
    if (businessTypeOrCategory instanceof CategoryModel) {
      void cubit.getMerchantsByCategoryAndPage(businessTypeOrCategory, false, false)
    } else void cubit.getMerchantsByBusinessTypeAndPage(businessType, false, false)
  }
  return (
    <HomeCustomPullToRefresh color="var(--brand-line)" onRefresh={onRefresh}>
      <HomeMerchantCards merchants={merchants} showTopMark onNextPage={hasReachedMax ? undefined : loadNextPage} />
    </HomeCustomPullToRefresh>
  )
}
