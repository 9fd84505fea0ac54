import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { GenericErrorCodeFailure, ZuviBlockFailure, type Failures } from '@/app/core/error/failures'
import { translate } from '@/app/core/localization/translate'
import { companyProblems } from '@/app/features/wallet/utils/paid_by_company'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { MarketcheckoutfareCubit } from '../../cubit/marketcheckoutfare_cubit'
import * as states from '../../cubit/marketcheckoutfare_state'
import { MarketCheckoutCostsFare } from './market_checkout_costs_fare'
import { MarketCheckoutCostsLoading } from './market_checkout_costs_loading'
import { CompanyDoesNotPay, CustomerIsBarred } from './market_checkout_error'

/** What the order costs, or why that is not known. */
export function MarketCheckoutCosts({ isPlaceNew }: { isPlaceNew: boolean }) {
  const fare = useCubit(MarketcheckoutfareCubit)
  const state = useCubitState(MarketcheckoutfareCubit)
  const refresh = () => void fare.getMarketFare()

  if (state instanceof states.MarketcheckoutfareStateLoaded)
    return <MarketCheckoutCostsFare fare={state.marketFare} isPlaceNew={isPlaceNew} />
  if (state instanceof states.MarketcheckoutfareStateLoading) return <MarketCheckoutCostsLoading />
  const { failure } = state
  if (isBarred(failure)) return <CustomerIsBarred onRefresh={refresh} />
  const problem = companyProblems.get(failure.constructor)
  if (problem) return <CompanyDoesNotPay problem={problem} onRefresh={refresh} />
  return <FailurePanel message={translate('market_checkout_error_message')} onRetry={refresh} />
}

function isBarred(failure: Failures): boolean {
  if (!(failure instanceof GenericErrorCodeFailure)) return failure instanceof ZuviBlockFailure
  return ['customerIsDisabled', 'customerIsBlocked'].some((name) => failure.errorCodesModel.codeName?.includes(name))
}
