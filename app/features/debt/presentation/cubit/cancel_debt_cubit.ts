import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { DebtPartiallyPaidFailure, V3PaymentFailure, type Failures } from '@/app/core/error/failures'
import { translate } from '@/app/core/localization/translate'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import { sumOf } from '@/app/utils/text/money'
import type { AllDebtInfoModel } from '../../data/models/all_debt_info_model'
import { IDebtRepository, type AllCancelDebtResponse } from '../../data/repositories/debt_repository'
import { EnumListenDebtFrom } from '../../enums/enum_listen_debt_from'
import {
  CancelDebtStateDebtAlreadyPay,
  CancelDebtStateDebtParciallyPaid,
  CancelDebtStateDebtPaymentError,
  CancelDebtStateError,
  CancelDebtStateInitial,
  CancelDebtStateLoaded,
  CancelDebtStateLoading,
  type CancelDebtState,
} from './cancel_debt_state'
import { DebtInfoCubit } from './debt_info_cubit'

type Retry = (card: CardResponseModel) => void

/** Pays what the customer owes, one payment at a time. Without a card it takes the default one. */
export class CancelDebtCubit extends Cubit<CancelDebtState> {
  listenDebtFrom = EnumListenDebtFrom.debtDetail

  constructor(
    private readonly repository: IDebtRepository,
    private readonly debtInfo: DebtInfoCubit,
    private readonly cardList: CardListCubit,
  ) {
    super(new CancelDebtStateInitial())
  }

  cancelAllDebts(debts: AllDebtInfoModel, card?: CardResponseModel): Promise<void> {
    const retry: Retry = (other) => void this.cancelAllDebts(debts, other)
    return this.#pay(EnumListenDebtFrom.debtDetail, false, async () => {
      const obstacle = debts.debtIndia > 0 && (await this.#checkCard(card, retry))
      if (obstacle) return obstacle
      const { failure, value } = await this.repository.cancelAllDebts(debts, card)
      return failure ? new CancelDebtStateError() : this.#outcomeOf(debts, value, retry)
    })
  }

  /** Pays what is owed from before, and nothing else. */
  cancelDebtV2(amount: number, returnToOrigin: boolean, card?: CardResponseModel): Promise<void> {
    const retry: Retry = (other) => void this.cancelDebtV2(amount, returnToOrigin, other)
    return this.#pay(EnumListenDebtFrom.debtDetail, true, async () => {
      const obstacle = await this.#checkCard(card, retry)
      if (obstacle) return obstacle
      const { failure } = await this.repository.cancelV2Debt(card)
      return failure ? new CancelDebtStateError() : new CancelDebtStateLoaded(amount, returnToOrigin)
    })
  }

  cancelDebtOrder(amount: number, order: OrderModel, card?: CardResponseModel): Promise<void> {
    const retry: Retry = (other) => void this.cancelDebtOrder(amount, order, other)
    return this.#pay(EnumListenDebtFrom.orderDetail, false, async () => {
      const { failure, value } = await this.repository.cancelOrderDebt(order, card)
      if (failure) return refusalOf(failure, retry)
      return value.debtAlreadyPaid
        ? new CancelDebtStateDebtAlreadyPay(amount)
        : new CancelDebtStateLoaded(amount, false)
    })
  }

  override forgetCustomer(): void {
    this.newest()
    this.emit(new CancelDebtStateInitial())
  }

  async #pay(from: EnumListenDebtFrom, isV2Payment: boolean, pay: () => Promise<CancelDebtState>): Promise<void> {
    if (this.state instanceof CancelDebtStateLoading) return
    const isNewest = this.newest()
    this.listenDebtFrom = from
    this.emit(new CancelDebtStateLoading(isV2Payment))
    const owed = this.debtInfo.state.totalDebt
    let outcome = await pay()
    if (outcome instanceof CancelDebtStateError) outcome = (await this.#paidAfterAll(owed)) ?? outcome
    if (!isNewest()) return
    // Another card may be the default one now, and less be owed.
    void this.cardList.getAllCardsKeepingSelected()
    void this.debtInfo.getUserDebtDetailed()
    this.emit(outcome)
  }

  /** A payment may have gone through although its answer was lost. */
  async #paidAfterAll(owed = 0): Promise<CancelDebtState | undefined> {
    const { value: pending } = await this.debtInfo.getDebtInfo()
    if (pending === undefined || pending >= owed) return undefined
    const paid = sumOf([owed, -pending])
    if (pending > 0) return new CancelDebtStateDebtParciallyPaid(pending, paid)
    return new CancelDebtStateLoaded(paid, this.listenDebtFrom === EnumListenDebtFrom.debtDetail)
  }

  /** Gives what speaks against paying with a card. */
  async #checkCard(card: CardResponseModel | undefined, retry: Retry): Promise<CancelDebtState | undefined> {
    await this.cardList.getAllCardsKeepingSelected()
    const { status, cards = [] } = this.cardList.state
    if (status === 'failed') return new CancelDebtStateError()
    const charged = card ?? this.cardList.getDefaultCard() ?? (cards.length === 1 ? cards[0] : undefined)
    if (!charged?.isCardExpired) return undefined
    const title = translate('debt_credit_card_expired')
    return new CancelDebtStateDebtPaymentError(title, translate('debt_credit_card_expired_subtitle'), retry)
  }

  async #outcomeOf(debts: AllDebtInfoModel, response: AllCancelDebtResponse, retry: Retry): Promise<CancelDebtState> {
    const { debtIndia, debtPanama, totalDebt } = debts
    const [india, panama] = [response.debtIndia, response.debtPanama]
    if (debtIndia > 0 && debtPanama > 0 && Boolean(india.failure) !== Boolean(panama.failure)) {
      return india.failure
        ? new CancelDebtStateDebtParciallyPaid(debtIndia, debtPanama)
        : new CancelDebtStateDebtParciallyPaid(debtPanama, debtIndia)
    }
    const failure = panama.failure ?? india.failure
    if (!failure) {
      return panama.value?.debtAlreadyPaid
        ? new CancelDebtStateDebtAlreadyPay(totalDebt)
        : new CancelDebtStateLoaded(totalDebt, true)
    }
    if (failure instanceof DebtPartiallyPaidFailure) {
      const { value: pending } = await this.debtInfo.getDebtInfo()
      if (pending !== undefined) return new CancelDebtStateDebtParciallyPaid(pending, sumOf([totalDebt, -pending]))
    }
    return refusalOf(failure, retry)
  }
}

/** Only a card that its provider has refused is worth another attempt with the next. */
function refusalOf(failure: Failures, retry: Retry): CancelDebtState {
  return failure instanceof V3PaymentFailure
    ? new CancelDebtStateDebtPaymentError(failure.title, failure.content, retry)
    : new CancelDebtStateError()
}

injector.registerLazySingleton(
  CancelDebtCubit,
  (get) => new CancelDebtCubit(get(IDebtRepository), get(DebtInfoCubit), get(CardListCubit)),
)
