import { useEffect, type ReactNode } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { useNewPlace } from '@/app/features/location/presentation/use_new_place'
import { ListedMerchants } from '@/app/features/marketplace/shared/presentation/widgets/merchants/listed_merchants'
import { MerchantListScaffold } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_list_scaffold'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { MerchantListCorporateCubit } from '../cubit/merchant_list_corporate_cubit'

interface MerchantListCorporatePageProps {
  corporateId: string
  /** In place of its name on its colour. */
  header?: ReactNode
}

/** The merchants of one corporate. */
export default function MerchantListCorporatePage({ corporateId, header }: MerchantListCorporatePageProps) {
  useScreenName('zuvi_page_merchant_list_corporate')
  const list = useCubit(MerchantListCorporateCubit)
  const { corporate, merchants, error } = useCubitState(MerchantListCorporateCubit)
  const load = () => void list.initialize(corporateId)
  useNewPlace(load)
  useEffect(() => void list.initialize(corporateId), [list, corporateId])
  useCubitListener(MerchantListCorporateCubit, ({ merchants, corporate }) => {
    if (merchants) new ZuviAnalytics().logDeeplinkCorporateList(corporate?.id ?? '', corporate?.name ?? '')
  })

  const { businessType, name } = corporate ?? {}
  const color = BusinessTypeConstanst.getColorFromBusinessId(businessType)
  return (
    <MerchantListScaffold color={header ? 'var(--paper)' : color} title={name} header={header}>
      <ListedMerchants
        merchants={merchants}
        error={error}
        message={`${translate('merchant_list_error_out')} ${BusinessTypeConstanst.getBusinessTypeNameFromId(businessType).toLowerCase()} `}
        color={color}
        businessTypeId={businessType}
        onRetry={load}
      />
    </MerchantListScaffold>
  )
}
