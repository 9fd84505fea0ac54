import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { EnumMerchantListError } from '@/app/features/marketplace/merchants/enums/enum_merchant_list_error'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { goToBussinessType } from '@/app/utils/navigation/go_to_bussiness_type'
import { HomeMerchantCards } from './home_merchant_cards'
import { HomeMerchantListLoadingState } from './home_merchant_list_loading_state'
import { NoPlacePanel } from './no_place_panel'

interface ListedMerchantsProps {
  merchants?: readonly MerchantModel[]
  showTopMark?: boolean
  /** Why there are none. Without either, they are still being looked for. */
  error?: EnumMerchantListError
  /** Says that none of them is to be had here. */
  message: string
  color: string
  /** Their kind, of which a customer may look for others. */
  businessTypeId?: string
  onRetry: () => void
}

/** The merchants of a list that is all about them, or what can be done to see some. */
export function ListedMerchants({
  merchants,
  showTopMark,
  error,
  message,
  color,
  businessTypeId = '',
  onRetry,
}: ListedMerchantsProps) {
  const page = usePage()
  const tabs = useCubit(TabsnavigationCubit)
  const search = () => {
    page.popUntil('/home')
    goToBussinessType(tabs, businessTypeId)
  }
  if (merchants) return <HomeMerchantCards merchants={merchants} showTopMark={showTopMark} gap={10} />
  if (!error) return <HomeMerchantListLoadingState />
  if (error === EnumMerchantListError.hasNoLocationSet) return <NoPlacePanel />
  if (error === EnumMerchantListError.connection) {
    return (
      <FailurePanel message={translate('merchant_list_error_server')} color={color} isImmediate onRetry={onRetry} />
    )
  }
  return <MessagePanel isFailure message={message} color={color} wayOut={translate('search')} onWayOut={search} />
}
