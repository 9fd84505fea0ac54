import { useEffect } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { ListedMerchants } from '@/app/features/marketplace/shared/presentation/widgets/merchants/listed_merchants'
import { MerchantListScaffold } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_list_scaffold'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import { PromotionsCubit } from '../cubit/promotions_cubit'
import { PromotionsPageEmptyState } from '../widgets/promotions_page_empty_state'

const color = BusinessTypeConstanst.getColorFromBusinessId(BusinessTypeConstanst.home)

/** All merchants nearby that have a promotion today. */
export default function MerchantListPromotionsPage() {
  useEffect(() => new ZuviAnalytics().logPromotions(), [])
  return (
    <MerchantListScaffold color={color} title={utilGetDynamicTexts('promo_title')}>
      <CubitProvider type={PromotionsCubit} start={(cubit) => cubit.getFeatureMerchantsPaginated()}>
        <MerchantListPromotions />
      </CubitProvider>
    </MerchantListScaffold>
  )
}

function MerchantListPromotions() {
  const promotions = useCubit(PromotionsCubit)
  const { status, merchants, hasReachedMax } = useCubitState(PromotionsCubit)
  const isKnown = merchants.length > 0 || status === 'loaded'
  const loadNext = () => void promotions.getNextPage()
  return (
    <ListedMerchants
      merchants={isKnown ? merchants : undefined}
      hasFailed={status === 'failed'}
      failureMessage={translate('promo_error')}
      color={color}
      nothing={<PromotionsPageEmptyState />}
      onNextPage={hasReachedMax ? undefined : loadNext}
      onLoad={() => void promotions.getFeatureMerchantsPaginated()}
    />
  )
}
