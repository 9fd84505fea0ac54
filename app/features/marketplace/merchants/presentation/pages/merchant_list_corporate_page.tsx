import { useEffect, type ReactNode } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { useNewPlace } from '@/app/features/location/presentation/use_new_place'
import { HomeMerchantCards } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_cards'
import { HomeMerchantListLoadingState } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_list_loading_state'
import { MerchantListError } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_list_error'
import { MerchantListScaffold } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_list_scaffold'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { goToBussinessType } from '@/app/utils/navigation/go_to_bussiness_type'
import { MerchantListCorporateCubit } from '../cubit/merchant_list_corporate_cubit'
import {
  MerchantListCorporateStateError,
  MerchantListCorporateStateInitial,
  MerchantListCorporateStateLoaded,
} from '../cubit/merchant_list_corporate_state'

const { getColorFromBusinessId } = BusinessTypeConstanst

interface MerchantListCorporatePageProps {
  corporateId: string
  /** In place of its name on its colour. */
  header?: ReactNode
}

/** The merchants of one corporate. */
export default function MerchantListCorporatePage({ corporateId, header }: MerchantListCorporatePageProps) {
  useScreenName('zuvi_page_merchant_list_corporate')
  const list = useCubit(MerchantListCorporateCubit)
  const state = useCubitState(MerchantListCorporateCubit)
  useNewPlace(() => void list.initialize(corporateId))
  useEffect(() => void list.initialize(corporateId), [list, corporateId])
  useCubitListener(MerchantListCorporateCubit, (state) => {
    if (!(state instanceof MerchantListCorporateStateLoaded)) return
    const { id = '', name = '' } = state.corporate ?? {}
    new ZuviAnalytics().logDeeplinkCorporateList(id, name)
  })

  const corporate = 'corporate' in state ? state.corporate : undefined
  const isInitial = state instanceof MerchantListCorporateStateInitial
  const color = isInitial ? 'transparent' : getColorFromBusinessId(corporate?.businessType)
  return (
    <MerchantListScaffold color={header ? 'var(--paper)' : color} title={corporate?.name} header={header}>
      {state instanceof MerchantListCorporateStateLoaded ? (
        <HomeMerchantCards merchants={state.merchants} showTopMark gap={10} />
      ) : state instanceof MerchantListCorporateStateError ? (
        <CorporateError state={state} onRetry={() => void list.initialize(corporateId)} />
      ) : (
        <HomeMerchantListLoadingState />
      )}
    </MerchantListScaffold>
  )
}

interface CorporateErrorProps {
  state: MerchantListCorporateStateError
  onRetry: () => void
}

function CorporateError({ state: { error, corporate }, onRetry }: CorporateErrorProps) {
  const tabs = useCubit(TabsnavigationCubit)
  const { businessType = '' } = corporate ?? {}
  const search = () => {
    ZuviRouter.popOnly()
    goToBussinessType(tabs, businessType)
  }
  return (
    <MerchantListError
      error={error}
      message={`${translate('merchant_list_error_out')} ${BusinessTypeConstanst.getBusinessTypeNameFromId(businessType).toLowerCase()} `}
      color={getColorFromBusinessId(businessType)}
      onRetry={onRetry}
      onSearch={search}
    />
  )
}
