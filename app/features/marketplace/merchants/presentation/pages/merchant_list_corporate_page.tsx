import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { MerchantListScaffold } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_list_scaffold'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { MerchantListCorporateCubit } from '../cubit/merchant_list_corporate_cubit'
import { CorporateMerchants } from '../widgets/corporate_merchants'

/** The corporate that a link names, with its merchants. */
export default function MerchantListCorporatePage({ corporateId }: { corporateId: string }) {
  useScreenName('zuvi_page_merchant_list_corporate')
  const corporate = useCubitState(MerchantListCorporateCubit, (state) => state.corporate)
  useCubitListener(MerchantListCorporateCubit, ({ merchants, corporate }) => {
    if (merchants) new ZuviAnalytics().logDeeplinkCorporateList(corporate?.id ?? '', corporate?.name ?? '')
  })
  return (
    <MerchantListScaffold
      color={BusinessTypeConstanst.getColorFromBusinessId(corporate?.businessType)}
      title={corporate?.name}
    >
      <CorporateMerchants corporateId={corporateId} showTopMark />
    </MerchantListScaffold>
  )
}
