import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { ModalButtonType } from '@/app/core/error/error_codes_model'
import * as failures from '@/app/core/error/failures'
import { DebtInfoCubit } from '@/app/features/debt/presentation/cubit/debt_info_cubit'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { OrdersInProgressCubit } from '@/app/features/order/presentation/cubit/orders_in_progress_cubit'
import { companyProblems, isOrderPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { payHeard } from '@/app/utils/calls/pay_heard'
import { IMarketOrderCreationRepository } from '../../data/repositories/market_order_creation_repository'
import { parserDebt } from '../../utils/parser_key'
import { utilMerchantClosesSoon } from '../../utils/util_merchant_closes_soon'
import { MarketOrderCreationInfoCubit } from './market_order_creation_info_cubit'
import { MarketcheckoutfareCubit } from './marketcheckoutfare_cubit'
import * as states from './order_creation_state'

type Refusal = states.OrderCreationStateError | states.OrderCreationStateDebtError

/** Turns what the customer has confirmed into an order. */
export class OrderCreationCubit extends Cubit<states.OrderCreationState> {
  constructor(
    private readonly repository: IMarketOrderCreationRepository,
    private readonly info: MarketOrderCreationInfoCubit,
    private readonly cart: CartCubit,
    private readonly fare: MarketcheckoutfareCubit,
    private readonly ordersInProgress: OrdersInProgressCubit,
    private readonly debtInfo: DebtInfoCubit,
  ) {
    super(new states.OrderCreationStateInitial())
  }

  /**
   * Gives what has become of it; nothing while another is being created, to a customer who has left, or if its price has
   * to be asked for again first.
   */
  async getOrderConfirmation({ forceUpdate = false } = {}): Promise<states.OrderCreationState | undefined> {
    if (this.state instanceof states.OrderCreationStateLoading || !this.info.state) return undefined
    // Nobody pays for what they haven't seen, nor in place of their company.
    if (!this.fare.isUpToDate) return void this.fare.getMarketFare()
    const model = this.info.state.copyWith({ forceUpdate })
    const { merchant, paymentType } = model
    if (paymentType === EnumPaymentType.yappy && utilMerchantClosesSoon(merchant))
      return this.#end(
        new states.OrderCreationStateError(new failures.PaymentMethodNotAvailableFailure('', paymentType)),
      )

    const isNewest = this.newest()
    this.emit(new states.OrderCreationStateLoading())
    this.cart.beginOrder(this.ordersInProgress.state)
    const { failure, value: order } = await payHeard(
      this.cart.cartItems.map(({ uid }) => uid).join(),
      { failure: new failures.NoInternetFailure() },
      () => this.repository.getOrderConfirmation(this.cart.apisVersion, model),
    )
    if (failure) {
      const refusal = await this.#refusalOf(failure)
      // Whose session has ended meanwhile may have ordered all the same.
      if (!isNewest()) return failures.mayHaveHappened(failure) ? refusal : undefined
      new ZuviAnalytics().logOrderMarketPurchase(merchant, model, { error: nameOf(refusal.failure) })
      if (failures.mayHaveHappened(failure)) void this.ordersInProgress.getOrders()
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
    this.newest()
    this.emit(new states.OrderCreationStateInitial())
  }

  /** What the customer owes is worth asking for when it stands in the way. */
  async #refusalOf(failure: failures.Failures): Promise<Refusal> {
    const named = debtNamedBy(failure)
    if (named === undefined) return new states.OrderCreationStateError(failure)
    const amount = await this.debtInfo.getDebtBehind(named)
    if (amount === undefined) return new states.OrderCreationStateError(new failures.ServerFailure())
    const isCorporate = isOrderPaidByCompany(this.cart.apisVersion)
    return new states.OrderCreationStateDebtError(failure, amount, named || amount.toFixed(2), isCorporate)
  }
}

/** Empty when a refusal is about a debt and does not say how much. */
function debtNamedBy(failure: failures.Failures): string | undefined {
  if (failure instanceof failures.UserInDebtFailure) return failure.message
  if (!(failure instanceof failures.GenericErrorCodeFailure)) return undefined
  const { errorCodesModel: dialog } = failure
  const offersToPay = dialog.buttons?.some(({ type }) => type === ModalButtonType.payDebt)
  return offersToPay ? (parserDebt(dialog)?.toFixed(2) ?? '') : undefined
}

const namedByClass: readonly unknown[] = [
  ...companyProblems.keys(),
  failures.ItemDoesntExistFailure,
  failures.StoreOutOfCoverageFailure,
  failures.ZuviOutOfCoverageFailure,
]

/** How the analytics name a refusal. */
function nameOf(failure: failures.Failures): string {
  const { name } = failure.constructor
  if (failure instanceof failures.GenericErrorCodeFailure) return `genericErrorCode ${String(failure.errorCodesModel)}`
  if (failure instanceof failures.UserInDebtFailure) return `DebtError ${failure.message}`
  if (failure instanceof failures.ZuviBlockFailure) return `ZuviBlockError ${failure.message || 'zuvi-block'}`
  if (failure instanceof failures.PaymentMethodNotAvailableFailure)
    return `PaymentMethodNotAvailable EnumPaymentType.${failure.paymentTypeNotAvailable}`
  if (failure instanceof failures.MerchantDoesntAcceptOrdersNowFailure) return `${name} ${failure.message}`
  if (failure instanceof failures.ItemOutOfStockFailure) return name
  if (failure instanceof failures.ItemCartNotFoundOnPayOrderFailure) return 'itemCartNotFoundOnPayOrderFailure'
  return namedByClass.includes(failure.constructor) ? `${name} ` : 'Error General'
}

injector.registerLazySingleton(
  OrderCreationCubit,
  (get) =>
    new OrderCreationCubit(
      get(IMarketOrderCreationRepository),
      get(MarketOrderCreationInfoCubit),
      get(CartCubit),
      get(MarketcheckoutfareCubit),
      get(OrdersInProgressCubit),
      get(DebtInfoCubit),
    ),
)
