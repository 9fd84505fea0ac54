import type { ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import { useDeliveryPlace } from '@/app/features/location/presentation/cubit/use_delivery_place'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { HomeMerchantCards } from './home_merchant_cards'
import { HomeMerchantListLoadingState } from './home_merchant_list_loading_state'
import { NoPlacePanel } from './no_place_panel'

interface ListedMerchantsProps {
  /** Given once they are known. */
  merchants?: readonly MerchantModel[]
  hasFailed: boolean
  failureMessage?: string
  color: string
  /** Stands there if none of them is to be had here. */
  nothing: ReactNode
  showTopMark?: boolean
  /** Given as long as there are more merchants than these. */
  onNextPage?: () => void
  /** Also called for each new place to deliver to. */
  onLoad: () => void
}

/** The merchants of a page that is all about them, or what can be done to see some. */
export function ListedMerchants({
  merchants,
  hasFailed,
  failureMessage = translate('merchant_list_error_server'),
  color,
  nothing,
  onLoad,
  ...list
}: ListedMerchantsProps) {
  const place = useDeliveryPlace(onLoad)
  if (place === 'missing') return <NoPlacePanel />
  if (place === 'finding') return <HomeMerchantListLoadingState />
  if (hasFailed) return <FailurePanel message={failureMessage} color={color} isImmediate onRetry={onLoad} />
  if (!merchants) return <HomeMerchantListLoadingState />
  return merchants.length > 0 ? <HomeMerchantCards merchants={merchants} gap={10} {...list} /> : nothing
}
