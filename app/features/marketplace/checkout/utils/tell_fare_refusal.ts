import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import * as states from '../presentation/cubit/marketcheckoutfare_state'
import { utilDynamicErrorModalHandler } from './util_dynamic_error_modal_handler'
import { UtilMarketCheckoutErrorHandler, type DeliveryPlace } from './util_market_checkout_error_handler'

/** Says why there is no fare, and leads on: also back to the place where the order was to go before. */
export function tellFareRefusal(
  state: states.MarketcheckoutfareState,
  merchant: MerchantModel | undefined,
  formerPlace: DeliveryPlace,
): Promise<void> | undefined {
  const tell = UtilMarketCheckoutErrorHandler
  if (state instanceof states.MarketcheckoutfareStateGenericErrorCode)
    return utilDynamicErrorModalHandler(state.errorCodesModel, { merchant: state.merchant })
  if (state instanceof states.MarketcheckoutfareStateUserBlock) return tell.siftError()
  if (state instanceof states.MarketcheckoutfareStateItemInsufficientStock)
    return tell.itemInsufficientStock(merchant, state.message)
  if (state instanceof states.MarketcheckoutfareStateItemOutOfStockError)
    return tell.itemDoesntExistErrorOrItemOutOfStockError(merchant)
  if (state instanceof states.MarketcheckoutfareStateMerchantOutOfCoverage)
    return state.fromCheckoutLocationListener
      ? tell.merchantOutOfCoverage(formerPlace, merchant?.name ?? '')
      : tell.merchantOutOfCoverageWithoutLocationError()
  if (state instanceof states.MarketcheckoutfareStateMerchantNotAcceptingOrdersNow)
    return tell.merchantNotAcceptingOrdersNow(merchant)
  if (
    state instanceof states.MarketcheckoutfareStateItemCartNotFoundOnPayOrder ||
    state instanceof states.MarketcheckoutfareStateItemDoesntExistError
  )
    return tell.itemCartNotFoundFailure(merchant)
  const problem = corporateProblemOf(state)
  return problem && tell.corporateError(problem)
}

/** Why the customer's company doesn't pay, if it is that. */
export function corporateProblemOf(state: states.MarketcheckoutfareState) {
  if (state instanceof states.MarketcheckoutfareStateCorporateDisableForMarketplaceError)
    return 'corporate_disable_for_marketplace'
  if (state instanceof states.MarketcheckoutfareStateCorporateDisableWithAccountError)
    return 'corporate_disable_with_account'
  if (state instanceof states.MarketcheckoutfareStateCorporateDisableForCourierError)
    return 'corporate_disable_for_courier'
  if (state instanceof states.MarketcheckoutfareStateCorporateInsufficientBalanceError)
    return 'corporate_insufficient_balance'
  return undefined
}
