import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { V3PaymentFailure, type Failures } from '@/app/core/error/failures'
import { translate } from '@/app/core/localization/translate'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import { sumOf } from '@/app/utils/text/money'
import type { AllDebtInfoModel } from '../../data/models/all_debt_info_model'
import { IDebtRepository, type AllCancelDebtResponse } from '../../data/repositories/debt_repository'
import type { CancelDebtState } from './cancel_debt_state'
import { DebtInfoCubit } from './debt_info_cubit'

/** Pays what the customer owes, one payment at a time. Without a card it takes the default one. */
export class CancelDebtCubit extends Cubit<CancelDebtState> {
  constructor(
    private readonly repository: IDebtRepository,
    private readonly debtInfo: DebtInfoCubit,
    private readonly cardList: CardListCubit,
  ) {
    super({ status: 'initial' })
  }

  cancelAllDebts(debts: AllDebtInfoModel, card?: CardResponseModel): Promise<void> {
    return this.#pay(false, async () => {
      const obstacle = debts.debtIndia > 0 && (await this.#checkCard(card))
      if (obstacle) return obstacle
      const { failure, value } = await this.repository.cancelAllDebts(debts, card)
      return failure ? { status: 'failed' } : outcomeOf(debts, value)
    })
  }

  /** Pays what is owed from before, and nothing else. */
  cancelDebtV2(amount: number, returnToOrigin: boolean, card?: CardResponseModel): Promise<void> {
    return this.#pay(true, async () => {
      const obstacle = await this.#checkCard(card)
      if (obstacle) return obstacle
      const { failure } = await this.repository.cancelV2Debt(card)
      return failure ? { status: 'failed' } : { status: 'paid', amount, returnToOrigin }
    })
  }

  cancelDebtOrder(amount: number, order: OrderModel, card?: CardResponseModel): Promise<void> {
    return this.#pay(false, async () => {
      const { failure, value } = await this.repository.cancelOrderDebt(order, card)
      if (failure) return refusalOf(failure)
      return value.debtAlreadyPaid
        ? { status: 'paid_before', amount }
        : { status: 'paid', amount, returnToOrigin: false }
    })
  }

  override forgetCustomer(): void {
    this.newest()
    this.emit({ status: 'initial' })
  }

  async #pay(isV2Payment: boolean, pay: () => Promise<CancelDebtState>): Promise<void> {
    if (this.state.status === 'loading') return
    const isNewest = this.newest()
    this.emit({ status: 'loading', isV2Payment })
    const owed = this.debtInfo.state.totalDebt ?? (await this.debtInfo.getDebtInfo()).value
    let outcome = await pay()
    if (['failed', 'paid_in_part'].includes(outcome.status)) outcome = (await this.#paidAfterAll(owed)) ?? outcome
    if (!isNewest()) return
    // Another card may be the default one now, and less be owed.
    void this.cardList.getAllCardsKeepingSelected()
    void this.debtInfo.getUserDebtDetailed()
    this.emit(outcome)
  }

  /** A payment may have gone through although its answer was lost, and of one in part no answer tells the amounts. */
  async #paidAfterAll(owed = 0): Promise<CancelDebtState | undefined> {
    const { value: pending } = await this.debtInfo.getDebtInfo()
    if (pending === undefined || pending >= owed) return undefined
    const paid = sumOf([owed, -pending])
    if (pending > 0) return { status: 'paid_in_part', pendingDebt: pending, paidDebt: paid }
    return { status: 'paid', amount: paid, returnToOrigin: true }
  }

  /** Gives what speaks against paying with a card. */
  async #checkCard(card: CardResponseModel | undefined): Promise<CancelDebtState | undefined> {
    await this.cardList.getAllCardsKeepingSelected()
    const { status, cards = [] } = this.cardList.state
    if (status === 'failed') return { status: 'failed' }
    const charged = card ?? this.cardList.getDefaultCard() ?? (cards.length === 1 ? cards[0] : undefined)
    if (!charged?.isCardExpired) return undefined
    return {
      status: 'card_refused',
      title: translate('debt_credit_card_expired'),
      content: translate('debt_credit_card_expired_subtitle'),
    }
  }
}

function outcomeOf(
  { debtIndia, debtPanama, totalDebt }: AllDebtInfoModel,
  paid: AllCancelDebtResponse,
): CancelDebtState {
  const [india, panama] = [paid.debtIndia, paid.debtPanama]
  if (debtIndia > 0 && debtPanama > 0 && Boolean(india.failure) !== Boolean(panama.failure)) {
    return india.failure
      ? { status: 'paid_in_part', pendingDebt: debtIndia, paidDebt: debtPanama }
      : { status: 'paid_in_part', pendingDebt: debtPanama, paidDebt: debtIndia }
  }
  const failure = panama.failure ?? india.failure
  if (failure) return refusalOf(failure)
  return panama.value?.debtAlreadyPaid
    ? { status: 'paid_before', amount: totalDebt }
    : { status: 'paid', amount: totalDebt, returnToOrigin: true }
}

/** Only a card that its provider has refused is worth another attempt with the next. */
function refusalOf(failure: Failures): CancelDebtState {
  if (!(failure instanceof V3PaymentFailure)) return { status: 'failed' }
  const { title, content } = failure
  return { status: 'card_refused', title, content }
}

injector.registerLazySingleton(
  CancelDebtCubit,
  (get) => new CancelDebtCubit(get(IDebtRepository), get(DebtInfoCubit), get(CardListCubit)),
)
