import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { ModalButtonType, type ErrorCodesModel } from '@/app/core/error/error_codes_model'
import * as failures from '@/app/core/error/failures'
import { fromDynamicToDouble } from '@/app/core/model/readers'
import { DebtInfoCubit } from '@/app/features/debt/presentation/cubit/debt_info_cubit'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { OrdersInProgressCubit } from '@/app/features/order/presentation/cubit/orders_in_progress_cubit'
import { isOrderPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { IMarketOrderCreationRepository } from '../../data/repositories/market_order_creation_repository'
import { parserDebt } from '../../utils/parser_key'
import { utilMerchantClosesSoon } from '../../utils/util_merchant_closes_soon'
import { MarketOrderCreationInfoCubit } from './market_order_creation_info_cubit'
import * as states from './order_creation_state'

/** A refusal, and how the analytics name it. */
type Refusal = readonly [state: states.OrderCreationState, error?: string]

/** Turns what the customer has confirmed into an order. */
export class OrderCreationCubit extends Cubit<states.OrderCreationState> {
  constructor(
    private readonly repository: IMarketOrderCreationRepository,
    private readonly info: MarketOrderCreationInfoCubit,
    private readonly cart: CartCubit,
    private readonly ordersInProgress: OrdersInProgressCubit,
    private readonly debtInfo: DebtInfoCubit,
  ) {
    super(new states.OrderCreationStateInitial())
  }

  get isLoading(): boolean {
    return this.state instanceof states.OrderCreationStateLoading
  }

  /** Gives what has become of it; nothing while another is being created, or to a customer who has left. */
  async getOrderConfirmation({ forceUpdate = false } = {}): Promise<states.OrderCreationState | undefined> {
    if (this.isLoading || !this.info.state) return undefined
    const model = this.info.state.copyWith({ forceUpdate })
    const { merchant, paymentType } = model
    if (paymentType === EnumPaymentType.yappy && utilMerchantClosesSoon(merchant))
      return this.#end(new states.OrderCreationStatePaymentMethodNotAvailable(paymentType))

    this.emit(new states.OrderCreationStateLoading())
    const { failure, value: order } = await this.repository.getOrderConfirmation(this.cart.apisVersion, model)
    if (failure) {
      const [refusal, error = 'Error General'] = await this.#refusalOf(failure, merchant)
      if (!this.isLoading) return undefined
      new ZuviAnalytics().logOrderMarketPurchase(merchant, model, { error })
      // Without an answer there may be an order all the same.
      if (refusal instanceof states.OrderCreationStateError) void this.ordersInProgress.getOrders()
      return this.#end(refusal)
    }
    new ZuviAnalytics().logOrderMarketPurchase(merchant, model, { orderResponse: order })
    this.info.setInitial()
    this.ordersInProgress.handleOrderChange(order)
    return this.#end(new states.OrderCreationStateLoaded(order))
  }

  #end(state: states.OrderCreationState): states.OrderCreationState {
    this.emit(state)
    return state
  }

  override forgetCustomer(): void {
    this.emit(new states.OrderCreationStateInitial())
  }

  async #refusalOf(failure: failures.Failures, merchant: MerchantModel): Promise<Refusal> {
    if (failure instanceof failures.GenericErrorCodeFailure) {
      const { errorCodesModel: dialog } = failure
      const error = `genericErrorCode ${String(dialog)}`
      const offersToPay = dialog.buttons?.some(({ type }) => type === ModalButtonType.payDebt)
      if (offersToPay) return this.#debtRefusal(error, parserDebt(dialog)?.toFixed(2), dialog)
      return [new states.OrderCreationStateGenericErrorCode(dialog, merchant), error]
    }
    if (failure instanceof failures.UserInDebtFailure)
      return this.#debtRefusal(`DebtError ${failure.message}`, failure.message)
    if (failure instanceof failures.PaymentMethodNotAvailableFailure) {
      const { paymentTypeNotAvailable: type } = failure
      const error = `PaymentMethodNotAvailable EnumPaymentType.${type}`
      return [new states.OrderCreationStatePaymentMethodNotAvailable(type), error]
    }
    if (failure instanceof failures.ZuviBlockFailure) {
      const code = failure.message || 'zuvi-block'
      return [new states.OrderCreationStateZuviBlock(code), `ZuviBlockError ${code}`]
    }
    if (failure instanceof failures.MerchantDoesntAcceptOrdersNowFailure) {
      const error = `MerchantDoesntAcceptOrdersNowFailure ${failure.message}`
      return [new states.OrderCreationStateMerchantNotAvailableNow(failure.errorCodes), error]
    }
    if (failure instanceof failures.V3PaymentCheckoutFailure)
      return [new states.OrderCreationStatePaymentErrorV3(failure.title, failure.content)]
    if (failure instanceof failures.ItemInsufficientStockFailure)
      return [new states.OrderCreationStateitemInsufficientStock(failure.message)]
    const [State, error] = plainRefusals.get(failure.constructor) ?? []
    if (State) return [new State(), error]
    return [new states.OrderCreationStateError(failure instanceof failures.CardErrorNotFundsFailure)]
  }

  /** The customer owes something. `message` is the amount that the refusal names, if it does. */
  async #debtRefusal(error: string, message = '', dialog?: ErrorCodesModel): Promise<Refusal> {
    const { failure, value: debt } = await this.debtInfo.getDebtInfo()
    const amount = debt || (fromDynamicToDouble(message) ?? 0)
    if (failure && !amount) return [new states.OrderCreationStateError(false)]
    const isCorporate = isOrderPaidByCompany(this.cart.apisVersion)
    return [new states.OrderCreationStateDebtError(amount, message || amount.toFixed(2), isCorporate, dialog), error]
  }
}

const plainRefusals = new Map<unknown, readonly [new () => states.OrderCreationState, error: string]>([
  [
    failures.CorporateDisableForCourierFailure,
    [states.OrderCreationStateCorporateDisableForCourierError, 'CorporateDisableForCourierFailure '],
  ],
  [
    failures.CorporateDisableForMarketplaceFailure,
    [states.OrderCreationStateCorporateDisableForMarketplaceError, 'CorporateDisableForMarketplaceFailure '],
  ],
  [
    failures.CorporateDisableWithAccountFailure,
    [states.OrderCreationStateCorporateDisableWithAccountError, 'CorporateDisableWithAccountFailure '],
  ],
  [
    failures.CorporateInsufficientBalanceFailure,
    [states.OrderCreationStateCorporateInsufficientBalanceError, 'CorporateInsufficientBalanceFailure '],
  ],
  [failures.ItemDoesntExistFailure, [states.OrderCreationStateItemError, 'ItemDoesntExistFailure ']],
  [failures.ItemOutOfStockFailure, [states.OrderCreationStateItemError, 'ItemOutOfStockFailure']],
  [
    failures.ItemCartNotFoundOnPayOrderFailure,
    [states.OrderCreationStateItemCartNotFoundOnPayOrder, 'itemCartNotFoundOnPayOrderFailure'],
  ],
  [failures.ZuviOutOfCoverageFailure, [states.OrderCreationStateZuviOutOfCoverage, 'ZuviOutOfCoverageFailure ']],
  [failures.StoreOutOfCoverageFailure, [states.OrderCreationStateMerchantCoverageError, 'StoreOutOfCoverageFailure ']],
])

injector.registerLazySingleton(
  OrderCreationCubit,
  (get) =>
    new OrderCreationCubit(
      get(IMarketOrderCreationRepository),
      get(MarketOrderCreationInfoCubit),
      get(CartCubit),
      get(OrdersInProgressCubit),
      get(DebtInfoCubit),
    ),
)
