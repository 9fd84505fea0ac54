import { injector } from '@/app/core/DI/service_locator'
import * as failures from '@/app/core/error/failures'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { companyProblems, isOrderPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { untilTold } from '@/app/shared/presentation/widgets/overlay/until_told'
import {
  MarketcheckoutfareStateError,
  type MarketcheckoutfareState,
} from '../presentation/cubit/marketcheckoutfare_state'
import { utilOrderWalletBottomSheet } from '../presentation/widgets/payment/wallet_bottom_sheet'
import { showPaymentTypeWarningModal } from './show_payment_type_warning_modal'
import { utilDynamicErrorModalHandler } from './util_dynamic_error_modal_handler'
import {
  isGoneKnown,
  UtilMarketCheckoutErrorHandler as tell,
  type DeliveryPlace,
  type Refused,
} from './util_market_checkout_error_handler'

type Tell = (refused: Refused, failure: never) => Promise<void> | void

interface Refusal {
  order: Tell
  /** Without it, the costs say enough. */
  fare?: Tell
}

const both = (tell: Tell): Refusal => ({ order: tell, fare: tell })

function offerAnotherCard({ onCreateOrder }: Refused, refusal: Partial<failures.V3PaymentCheckoutFailure>) {
  // Where the company pays, no card of the customer does.
  if (isOrderPaidByCompany(injector.get(CartCubit).apisVersion)) return tell.orderRefused()
  const { title, content } = refusal
  utilOrderWalletBottomSheet({ title, content, onPay: () => onCreateOrder?.({ forceUpdate: false }) })
}

/** What speaks against an order or its fare: each line says what customers are told, and where that leads them. */
const refusals = new Map<unknown, Refusal>([
  ...Array.from(companyProblems, ([type, problem]) => [type, both(() => tell.corporateError(problem))] as const),
  [failures.GenericErrorCodeFailure, both(utilDynamicErrorModalHandler)],
  [failures.ZuviBlockFailure, both(tell.siftError)],
  [failures.ZuviOutOfCoverageFailure, both(tell.zuviOutOfCoverage)],
  [failures.ZuviOutOfCoverageCourierFailure, both(tell.zuviOutOfCoverage)],
  [failures.StoreOutOfCoverageFailure, both(tell.merchantOutOfCoverage)],
  [
    failures.MerchantDoesntAcceptOrdersNowFailure,
    { order: tell.merchantNotAcceptingOrdersNow, fare: (refused) => tell.merchantNotAcceptingOrdersNow(refused) },
  ],
  [failures.ItemInsufficientStockFailure, both(tell.itemInsufficientStock)],
  [failures.ItemOutOfStockFailure, both(tell.itemDoesntExistErrorOrItemOutOfStockError)],
  [
    failures.ItemDoesntExistFailure,
    { order: tell.itemDoesntExistErrorOrItemOutOfStockError, fare: tell.itemCartNotFoundFailure },
  ],
  [failures.ItemCartNotFoundOnPayOrderFailure, both(tell.itemCartNotFoundFailure)],
  [failures.PaymentMethodNotAvailableFailure, { order: showPaymentTypeWarningModal }],
  [failures.V3PaymentCheckoutFailure, { order: offerAnotherCard }],
  [failures.CardErrorNotFundsFailure, { order: offerAnotherCard }],
])

/** Says why there is no order, and leads on. Resolves once that stands. */
export async function tellOrderRefusal(failure: failures.Failures, refused: Refused): Promise<void> {
  await refusalOf(failure).order(refused, failure as never)
}

/** Says why there is no fare, and leads on: also back to the place where the order was to go before. */
export function tellFareRefusal(
  state: MarketcheckoutfareState,
  merchant: MerchantModel | undefined,
  accepted: DeliveryPlace,
): void {
  if (!(state instanceof MarketcheckoutfareStateError)) return
  const { fare } = refusalOf(state.failure)
  const refused = { merchant, formerPlace: state.isPlaceNew ? accepted : undefined }
  if (fare) void untilTold(async () => fare(refused, state.failure as never))
}

function refusalOf(failure: failures.Failures): Refusal {
  const refusal = refusals.get(failure.constructor)
  if (refusal) return refusal
  if (failures.mayHaveHappened(failure)) return { order: tell.orderUnknown }
  // The app has no words for it, but the cart may have learnt what is gone.
  return isGoneKnown() ? both(tell.itemDoesntExistErrorOrItemOutOfStockError) : { order: tell.orderRefused }
}
