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
import type { CancelDebtState } from './cancel_debt_state'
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
    super({ status: 'initial' })
  }

  cancelAllDebts(debts: AllDebtInfoModel, card?: CardResponseModel): Promise<void> {
    const retry: Retry = (other) => void this.cancelAllDebts(debts, other)
    return this.#pay(EnumListenDebtFrom.debtDetail, false, async () => {
      const obstacle = debts.debtIndia > 0 && (await this.#checkCard(card, retry))
      if (obstacle) return obstacle
      const { failure, value } = await this.repository.cancelAllDebts(debts, card)
      return failure ? { status: 'failed' } : this.#outcomeOf(debts, value, retry)
    })
  }

  /** Pays what is owed from before, and nothing else. */
  cancelDebtV2(amount: number, returnToOrigin: boolean, card?: CardResponseModel): Promise<void> {
    const retry: Retry = (other) => void this.cancelDebtV2(amount, returnToOrigin, other)
    return this.#pay(EnumListenDebtFrom.debtDetail, true, async () => {
      const obstacle = await this.#checkCard(card, retry)
      if (obstacle) return obstacle
      const { failure } = await this.repository.cancelV2Debt(card)
      return failure ? { status: 'failed' } : { status: 'paid', amount, returnToOrigin }
    })
  }

  cancelDebtOrder(amount: number, order: OrderModel, card?: CardResponseModel): Promise<void> {
    const retry: Retry = (other) => void this.cancelDebtOrder(amount, order, other)
    return this.#pay(EnumListenDebtFrom.orderDetail, false, async () => {
      const { failure, value } = await this.repository.cancelOrderDebt(order, card)
      if (failure) return refusalOf(failure, retry)
      return value.debtAlreadyPaid
        ? { status: 'paid_before', amount }
        : { status: 'paid', amount, returnToOrigin: false }
    })
  }

  override forgetCustomer(): void {
    this.newest()
    this.emit({ status: 'initial' })
  }

  async #pay(from: EnumListenDebtFrom, isV2Payment: boolean, pay: () => Promise<CancelDebtState>): Promise<void> {
    if (this.state.status === 'loading') return
    const isNewest = this.newest()
    this.listenDebtFrom = from
    this.emit({ status: 'loading', isV2Payment })
    const owed = this.debtInfo.state.totalDebt
    let outcome = await pay()
    if (outcome.status === 'failed') outcome = (await this.#paidAfterAll(owed)) ?? outcome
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
    if (pending > 0) return { status: 'paid_in_part', pendingDebt: pending, paidDebt: paid }
    return { status: 'paid', amount: paid, returnToOrigin: this.listenDebtFrom === EnumListenDebtFrom.debtDetail }
  }

  /** Gives what speaks against paying with a card. */
  async #checkCard(card: CardResponseModel | undefined, retry: Retry): Promise<CancelDebtState | undefined> {
    await this.cardList.getAllCardsKeepingSelected()
    const { status, cards = [] } = this.cardList.state
    if (status === 'failed') return { status: 'failed' }
    const charged = card ?? this.cardList.getDefaultCard() ?? (cards.length === 1 ? cards[0] : undefined)
    if (!charged?.isCardExpired) return undefined
    return {
      status: 'card_refused',
      title: translate('debt_credit_card_expired'),
      content: translate('debt_credit_card_expired_subtitle'),
      retryWithCard: retry,
    }
  }

  async #outcomeOf(debts: AllDebtInfoModel, response: AllCancelDebtResponse, retry: Retry): Promise<CancelDebtState> {
    const { debtIndia, debtPanama, totalDebt } = debts
    const [india, panama] = [response.debtIndia, response.debtPanama]
    if (debtIndia > 0 && debtPanama > 0 && Boolean(india.failure) !== Boolean(panama.failure)) {
      return india.failure
        ? { status: 'paid_in_part', pendingDebt: debtIndia, paidDebt: debtPanama }
        : { status: 'paid_in_part', pendingDebt: debtPanama, paidDebt: debtIndia }
    }
    const failure = panama.failure ?? india.failure
    if (!failure) {
      return panama.value?.debtAlreadyPaid
        ? { status: 'paid_before', amount: totalDebt }
        : { status: 'paid', amount: totalDebt, returnToOrigin: true }
    }
    if (failure instanceof DebtPartiallyPaidFailure) {
      const { value: pendingDebt } = await this.debtInfo.getDebtInfo()
      if (pendingDebt !== undefined)
        return { status: 'paid_in_part', pendingDebt, paidDebt: sumOf([totalDebt, -pendingDebt]) }
    }
    return refusalOf(failure, retry)
  }
}

/** Only a card that its provider has refused is worth another attempt with the next. */
function refusalOf(failure: Failures, retry: Retry): CancelDebtState {
  if (!(failure instanceof V3PaymentFailure)) return { status: 'failed' }
  const { title, content } = failure
  return { status: 'card_refused', title, content, retryWithCard: retry }
}

injector.registerLazySingleton(
  CancelDebtCubit,
  (get) => new CancelDebtCubit(get(IDebtRepository), get(DebtInfoCubit), get(CardListCubit)),
)
