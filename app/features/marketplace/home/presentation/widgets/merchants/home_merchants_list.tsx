import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { refreshDebts } from '@/app/features/debt/utils/refresh_debts'
import type { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import { FilterModel } from '@/app/features/marketplace/merchants/data/models/filter_model'
import { HomeMerchantCards } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_cards'
import { HomeMerchantListLoadingState } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_list_loading_state'
import { NoPlacePanel } from '@/app/features/marketplace/shared/presentation/widgets/merchants/no_place_panel'
import { CalmRoom } from '@/app/shared/presentation/widgets/calm_room/calm_room'
import { HomeCustomPullToRefresh } from '@/app/shared/presentation/widgets/lists/home_custom_pull_to_refresh'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { CategoriesCubit } from '../../cubit/categories_cubit'
import { MerchantFilterManagerCubit } from '../../cubit/merchant_filter_manager_cubit'
import { MerchantsCubit } from '../../cubit/merchants_cubit'
import type { MerchantsState } from '../../cubit/merchants_state'
import { showMerchantFilter } from '../filters/merchant_filter'
import { HomeDebt } from '../orders/home_debt'
import { HomePanelMessage } from '../panel/home_panel_message'
import { HomeMerchantCategoriesList } from './home_merchant_categories_list'
import styles from './home_merchants_list.module.css'
import { useFreshMerchants } from './use_fresh_merchants'

/** The merchants of a business type near the customer, under the chips of its categories. */
export default function HomeMerchantsList({ businessType }: { businessType: BusinessTypeModel }) {
  const { place, refresh, retry } = useFreshMerchants(businessType)
  const state = useCubitState(MerchantsCubit)
  // Without its categories, the whole tab counts as failed.
  const haveCategoriesFailed = useCubitState(CategoriesCubit, ({ status }) => status === 'failed')
  const hasFailed = state.status === 'failed' || haveCategoriesFailed
  const isChangingAll = place === 'finding' || !(state.hasList || state.fromCategoryList)
  const hasCategories = place !== 'missing' && !hasFailed && !isEmptyForAll(state)
  return (
    <div className={styles.column}>
      <CalmRoom>{place !== 'finding' && <HomeDebt />}</CalmRoom>
      <div>{hasCategories && <HomeMerchantCategoriesList businessType={businessType} isLoading={isChangingAll} />}</div>
      <div className={styles.merchants}>
        {place === 'missing' ? (
          <HomePanelMessage>
            <NoPlacePanel />
          </HomePanelMessage>
        ) : hasFailed ? (
          <HomePanelMessage>
            <FailurePanel onRetry={retry} />
          </HomePanelMessage>
        ) : state.hasList && !isChangingAll ? (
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

/** Nothing of this kind reaches the customer, so there are no categories to choose from. */
function isEmptyForAll({ status, merchants, filters, businessTypeOrCategory }: MerchantsState): boolean {
  return (
    status === 'loaded' &&
    merchants.length === 0 &&
    filters.equals(new FilterModel()) &&
    !(businessTypeOrCategory instanceof CategoryModel)
  )
}

interface MerchantsProps {
  businessType: BusinessTypeModel
  state: MerchantsState
  onRefresh: () => void
}

function Merchants({ businessType, state, onRefresh }: MerchantsProps) {
  const cubit = useCubit(MerchantsCubit)
  const filters = useCubit(MerchantFilterManagerCubit)
  const { merchants, hasReachedMax } = state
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
            onWayOut={() => showMerchantFilter(filters, businessType.id)}
          />
        )}
      </HomePanelMessage>
    )
  }
  const loadNextPage = () => void cubit.getNextPage()
  return (
    <HomeCustomPullToRefresh color="var(--brand-line)" onRefresh={onRefresh}>
      <HomeMerchantCards merchants={merchants} showTopMark onNextPage={hasReachedMax ? undefined : loadNextPage} />
    </HomeCustomPullToRefresh>
  )
}
