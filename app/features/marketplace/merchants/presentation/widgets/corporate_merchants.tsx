import { useEffect } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { ListedMerchants } from '@/app/features/marketplace/shared/presentation/widgets/merchants/listed_merchants'
import { LookForOthers } from '@/app/features/marketplace/shared/presentation/widgets/merchants/look_for_others'
import { MerchantListCorporateCubit } from '../cubit/merchant_list_corporate_cubit'

interface CorporateMerchantsProps {
  corporateId: string
  showTopMark?: boolean
}

/** The merchants of one corporate, or why there are none. */
export function CorporateMerchants({ corporateId, showTopMark }: CorporateMerchantsProps) {
  const list = useCubit(MerchantListCorporateCubit)
  const { corporate, merchants, hasFailed } = useCubitState(MerchantListCorporateCubit)
  useEffect(() => void list.initialize(corporateId), [list, corporateId])

  const { businessType } = corporate ?? {}
  const color = BusinessTypeConstanst.getColorFromBusinessId(businessType)
  const kind = businessType ? BusinessTypeConstanst.getBusinessTypeNameFromId(businessType) : translate('home_title')
  const message = `${translate('merchant_list_error_out')} ${kind.toLowerCase()}`
  return (
    <ListedMerchants
      merchants={merchants}
      hasFailed={hasFailed}
      color={color}
      nothing={<LookForOthers message={message} color={color} businessTypeId={businessType} />}
      showTopMark={showTopMark}
      onLoad={() => void list.initialize(corporateId)}
    />
  )
}
