import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { ListedMerchants } from '@/app/features/marketplace/shared/presentation/widgets/merchants/listed_merchants'
import { LookForOthers } from '@/app/features/marketplace/shared/presentation/widgets/merchants/look_for_others'
import { MerchantListScaffold } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_list_scaffold'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { BannerMerchantListCubit } from '../cubit/banner_merchant_list_cubit'
import { HeadercolorsCubit } from '../cubit/headercolors_cubit'

interface BannersMerchantListPageProps {
  bannerId: string
  /** A link brings only the id. */
  banner?: Banners
}

/** The merchants that a banner names. */
export default function BannersMerchantListPage({ bannerId, banner }: BannersMerchantListPageProps) {
  useScreenName('zuvi_page_merchant_list')
  return (
    <CubitProvider type={BannerMerchantListCubit} start={(cubit) => cubit.initialize(bannerId, banner)}>
      <BannersMerchantList />
    </CubitProvider>
  )
}

function BannersMerchantList() {
  const list = useCubit(BannerMerchantListCubit)
  const { banner, merchants, hasFailed } = useCubitState(BannerMerchantListCubit)
  const tabColor = useCubitState(HeadercolorsCubit, ({ selectedColor }) => selectedColor)
  const { category, name } = banner ?? {}
  const message = translate(banner ? 'banner_merchant_not_available_check_others' : 'banner_missing')
  return (
    <MerchantListScaffold
      color={category ? BusinessTypeConstanst.getColorFromBusinessId(category) : tabColor}
      title={name}
    >
      <ListedMerchants
        merchants={merchants}
        hasFailed={hasFailed}
        color="var(--notice)"
        nothing={<LookForOthers message={message} color="var(--notice)" businessTypeId={category} />}
        showTopMark
        onLoad={() => void list.refresh()}
      />
    </MerchantListScaffold>
  )
}
