import { translate } from '@/app/core/localization/translate'
import { EnumMerchantListError } from '@/app/features/marketplace/merchants/enums/enum_merchant_list_error'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { NoPlacePanel } from '../panels/no_place_panel'

interface MerchantListErrorProps {
  error: EnumMerchantListError
  /** Why these merchants are not to be had here. */
  message: string
  color: string
  onRetry: () => void
  /** Leads to other merchants of their kind. */
  onSearch: () => void
}

/** In the place of a list of merchants: tries again, leads to the map or to other merchants. */
export function MerchantListError({ error, message, color, onRetry, onSearch }: MerchantListErrorProps) {
  if (error === EnumMerchantListError.hasNoLocationSet) return <NoPlacePanel />
  if (error === EnumMerchantListError.connection) {
    return (
      <FailurePanel message={translate('merchant_list_error_server')} color={color} isImmediate onRetry={onRetry} />
    )
  }
  return <MessagePanel isFailure message={message} color={color} wayOut={translate('search')} onWayOut={onSearch} />
}
