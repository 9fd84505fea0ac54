import { useEffect } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { useNewPlace } from '@/app/features/location/presentation/cubit/use_new_place'
import { ListedMerchants } from '@/app/features/marketplace/shared/presentation/widgets/merchants/listed_merchants'
import { MerchantListCorporateCubit } from '../cubit/merchant_list_corporate_cubit'

interface CorporateMerchantsProps {
  corporateId: string
  showTopMark?: boolean
}

/** The merchants of one corporate, or why there are none. */
export function CorporateMerchants({ corporateId, showTopMark }: CorporateMerchantsProps) {
  const list = useCubit(MerchantListCorporateCubit)
  const { corporate, merchants, error } = useCubitState(MerchantListCorporateCubit)
  const load = () => void list.initialize(corporateId)
  useNewPlace(load)
  useEffect(() => void list.initialize(corporateId), [list, corporateId])

  const { businessType } = corporate ?? {}
  return (
    <ListedMerchants
      merchants={merchants}
      showTopMark={showTopMark}
      error={error}
      message={`${translate('merchant_list_error_out')} ${BusinessTypeConstanst.getBusinessTypeNameFromId(businessType).toLowerCase()} `}
      color={BusinessTypeConstanst.getColorFromBusinessId(businessType)}
      businessTypeId={businessType}
      onRetry={load}
    />
  )
}
