import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { isOrderPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import {
  getStringForMessageWithUserNameAndErrorCode,
  getStringForMessageWithUserNameCorporate,
} from '@/app/utils/support/util_whatsapp_messages'
import { corporateProblemOf } from '../../../utils/tell_fare_refusal'
import { MarketcheckoutfareCubit } from '../../cubit/marketcheckoutfare_cubit'
import * as states from '../../cubit/marketcheckoutfare_state'
import { MarketCheckoutCostsFare } from './market_checkout_costs_fare'
import { MarketCheckoutCostsLoading } from './market_checkout_costs_loading'
import { MarketCheckoutError } from './market_checkout_error'

/** What the order costs, or why that is not known. */
export function MarketCheckoutCosts({ isPlaceNew }: { isPlaceNew: boolean }) {
  const fare = useCubit(MarketcheckoutfareCubit)
  const { apisVersion } = useCubit(CartCubit)
  const state = useCubitState(MarketcheckoutfareCubit)
  const refresh = () => void fare.getMarketFare()

  if (state instanceof states.MarketcheckoutfareStateLoaded)
    return <MarketCheckoutCostsFare fare={state.marketFare} isPlaceNew={isPlaceNew} />
  if (state instanceof states.MarketcheckoutfareStateInitial || state instanceof states.MarketcheckoutfareStateLoading)
    return <MarketCheckoutCostsLoading />
  if (isBarred(state)) {
    const message = utilGetSettingsMessage('customer_is_blocked_text')
    return <MarketCheckoutError message={message} linkedWords={2} chatText="" onRefresh={refresh} />
  }
  const problem = corporateProblemOf(state) ?? (isOrderPaidByCompany(apisVersion) && 'corporate_disable_with_account')
  if (problem) {
    const errorCode = utilGetSettingsMessage(`whatsap_${problem}`)
    const chatText = errorCode
      ? getStringForMessageWithUserNameAndErrorCode(errorCode)
      : getStringForMessageWithUserNameCorporate()
    return <MarketCheckoutError message={utilGetSettingsMessage(problem)} chatText={chatText} onRefresh={refresh} />
  }
  return <FailurePanel message={translate('market_checkout_error_message')} onRetry={refresh} />
}

function isBarred(state: states.MarketcheckoutfareState): boolean {
  if (state instanceof states.MarketcheckoutfareStateUserBlock) return true
  if (!(state instanceof states.MarketcheckoutfareStateGenericErrorCode)) return false
  return ['customerIsDisabled', 'customerIsBlocked'].some((name) => state.errorCodesModel.codeName?.includes(name))
}
