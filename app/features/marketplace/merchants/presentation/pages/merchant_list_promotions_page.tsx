import { useEffect } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { useDeliveryPlace } from '@/app/features/location/presentation/cubit/use_delivery_place'
import { HomeMerchantCards } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_cards'
import { HomeMerchantListLoadingState } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_list_loading_state'
import { MerchantListScaffold } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_list_scaffold'
import { NoPlacePanel } from '@/app/features/marketplace/shared/presentation/widgets/merchants/no_place_panel'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import { PromotionsCubit } from '../cubit/promotions_cubit'
import { PromotionsPageEmptyState } from '../widgets/promotions_page_empty_state'

const color = BusinessTypeConstanst.getColorFromBusinessId(BusinessTypeConstanst.home)

/** All merchants nearby that have a promotion today. */
export default function MerchantListPromotionsPage() {
  useEffect(() => new ZuviAnalytics().logPromotions(), [])
  return (
    <MerchantListScaffold color={color} title={utilGetDynamicTexts('promo_title')}>
      <CubitProvider type={PromotionsCubit} start={(cubit) => cubit.getFeatureMerchantsPaginated(true, true)}>
        <MerchantListPromotions />
      </CubitProvider>
    </MerchantListScaffold>
  )
}

function MerchantListPromotions() {
  const promotions = useCubit(PromotionsCubit)
  const { status, merchants, hasReachedMax } = useCubitState(PromotionsCubit)
  const reload = () => void promotions.getFeatureMerchantsPaginated(true, true)
  const place = useDeliveryPlace(reload)
  if (place === 'missing') return <NoPlacePanel />
  if (place === 'finding') return <HomeMerchantListLoadingState />
  if (status === 'failed') {
    return <FailurePanel message={translate('promo_error')} color={color} isImmediate onRetry={reload} />
  }
  if (merchants.length === 0) {
    return status === 'loading' ? <HomeMerchantListLoadingState /> : <PromotionsPageEmptyState />
  }
  const loadNext = () => void promotions.getFeatureMerchantsPaginated(false, false)
  return <HomeMerchantCards merchants={merchants} gap={10} onNextPage={hasReachedMax ? undefined : loadNext} />
}
