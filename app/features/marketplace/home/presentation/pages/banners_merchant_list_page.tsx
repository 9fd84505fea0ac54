import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { useNewPlace } from '@/app/features/location/presentation/use_new_place'
import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { EnumMerchantListError } from '@/app/features/marketplace/merchants/enums/enum_merchant_list_error'
import { HomeMerchantCards } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_cards'
import { HomeMerchantListLoadingState } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_list_loading_state'
import { MerchantListError } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_list_error'
import { MerchantListScaffold } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_list_scaffold'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { goToBussinessType } from '@/app/utils/navigation/go_to_bussiness_type'
import { BannerMerchantListCubit } from '../cubit/banner_merchant_list_cubit'
import { MerchantListStateError, MerchantListStateLoaded } from '../cubit/banner_merchant_list_state'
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
  useNewPlace(() => void list.refresh())
  const state = useCubitState(BannerMerchantListCubit)
  const tabColor = useCubitState(HeadercolorsCubit, ({ selectedColor }) => selectedColor)
  const { category, name = '' } = list.banner ?? {}
  return (
    <MerchantListScaffold
      color={category ? BusinessTypeConstanst.getColorFromBusinessId(category) : tabColor}
      title={name}
    >
      {state instanceof MerchantListStateLoaded ? (
        <HomeMerchantCards merchants={state.list.merchants} showTopMark gap={10} />
      ) : state instanceof MerchantListStateError ? (
        <BannerError error={state.error} />
      ) : (
        <HomeMerchantListLoadingState />
      )}
    </MerchantListScaffold>
  )
}

/** Tries again, leads to the map, or to other merchants of this kind. */
function BannerError({ error }: { error: EnumMerchantListError }) {
  const list = useCubit(BannerMerchantListCubit)
  const tabs = useCubit(TabsnavigationCubit)
  const search = () => {
    ZuviRouter.popOnly()
    goToBussinessType(tabs, list.banner?.category ?? '')
  }
  return (
    <MerchantListError
      error={error}
      message={translate('banner_merchant_not_available_check_others')}
      color="var(--notice)"
      onRetry={() => void list.refresh()}
      onSearch={search}
    />
  )
}
