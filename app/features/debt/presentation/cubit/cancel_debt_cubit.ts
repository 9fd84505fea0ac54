import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { DebtPartiallyPaidFailure, mayHaveHappened, V3PaymentFailure, type Failures } from '@/app/core/error/failures'
import { translate } from '@/app/core/localization/translate'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import { lookUp } from '@/app/utils/calls/look_up'
import { payHeard } from '@/app/utils/calls/pay_heard'
import { centsOf } from '@/app/utils/text/money'
import type { AllDebtInfoModel } from '../../data/models/all_debt_info_model'
import { IDebtRepository, type AllCancelDebtResponse } from '../../data/repositories/debt_repository'
import type { CancelDebtState } from './cancel_debt_state'
import { DebtInfoCubit } from './debt_info_cubit'

/** Nothing if the answer says that a part was paid: it doesn't tell how much. */
type Outcome = CancelDebtState | undefined

interface Payment {
  /** What the customer was asked for. */
  amount: number
  /** What will be charged, by all that is owed now. */
  chargeOf: (debts: AllDebtInfoModel) => number
  /** Only what is owed from before is paid. */
  isV2Payment?: boolean
}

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
    return this.#pay({ amount: debts.totalDebt, chargeOf: ({ totalDebt }) => totalDebt }, async () => {
      const obstacle = debts.debtIndia > 0 && (await this.#checkCard(card))
      if (obstacle) return obstacle
      const { failure, value } = await this.repository.cancelAllDebts(debts, card)
      return failure ? { status: 'failed' } : outcomeOf(debts, value)
    })
  }

  /** Pays what is owed from before, and nothing else. */
  cancelDebtV2(amount: number, returnToOrigin: boolean, card?: CardResponseModel): Promise<void> {
    return this.#pay({ amount, chargeOf: ({ debtIndia }) => debtIndia, isV2Payment: true }, async () => {
      const obstacle = await this.#checkCard(card)
      if (obstacle) return obstacle
      const { failure } = await this.repository.cancelV2Debt(card)
      return failure ? refusalOf(failure) : { status: 'paid', amount, returnToOrigin }
    })
  }

  cancelDebtOrder(amount: number, order: OrderModel, card?: CardResponseModel): Promise<void> {
    // Only the latest orders are listed.
    const chargeOf = (debts: AllDebtInfoModel) => debts.debtOf(order.id) ?? amount
    return this.#pay({ amount, chargeOf }, async () => {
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

  async #pay({ isV2Payment = false, ...payment }: Payment, pay: () => Promise<Outcome>): Promise<void> {
    if (this.state.status === 'loading') return
    const isNewest = this.newest()
    this.emit({ status: 'loading', isV2Payment })
    const outcome = await this.#charge(payment, pay)
    if (isNewest()) {
      // Another card may be the default one now, and less be owed.
      void this.cardList.getAllCardsKeepingSelected()
      void this.debtInfo.getUserDebtDetailed()
      this.emit(outcome)
    }
    // Whose session has ended meanwhile may have paid all the same.
    else if (outcome.status === 'unknown') this.emit(outcome)
  }

  /** The backend charges whatever is owed, so whoever owes something else by now has to see that first. */
  async #charge({ amount, chargeOf }: Payment, pay: () => Promise<Outcome>): Promise<CancelDebtState> {
    const debts = await this.#askForDebts()
    if (!debts) return { status: 'failed' }
    const charge = chargeOf(debts)
    if (charge <= 0) return { status: 'paid_before', amount }
    if (centsOf(charge) !== centsOf(amount)) return { status: 'changed', amount: charge }
    const outcome = await payHeard<Outcome>('debts', { status: 'unknown' }, pay)
    const isCertain = outcome && !['failed', 'unknown', 'paid_in_part'].includes(outcome.status)
    return isCertain ? outcome : this.#lookUp(outcome, amount, debts)
  }

  /** A payment may have gone through although its answer was lost, and what is owed then tells how much was paid. */
  async #lookUp(outcome: Outcome, amount: number, owed: AllDebtInfoModel): Promise<CancelDebtState> {
    const now = await this.#askForDebts()
    const untold = outcome ?? { status: 'unknown' }
    if (!now) return untold
    const paid = owed.paidBy(now)
    const pending = now.totalDebt
    if (centsOf(paid) >= centsOf(amount)) return { status: 'paid', amount: paid, returnToOrigin: pending <= 0 }
    // The bank may still be at work on what got no answer.
    if (paid <= 0 || outcome?.status === 'unknown') return untold
    return { status: 'paid_in_part', pendingDebt: pending, paidDebt: paid }
  }

  async #askForDebts(): Promise<AllDebtInfoModel | undefined> {
    return (await lookUp(this.repository.getUserDebtDetailed()))?.value
  }

  /** Gives what speaks against paying with a card. */
  async #checkCard(card: CardResponseModel | undefined): Promise<CancelDebtState | undefined> {
    await lookUp(this.cardList.getAllCardsKeepingSelected())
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

function outcomeOf({ debtIndia, debtPanama, totalDebt }: AllDebtInfoModel, paid: AllCancelDebtResponse): Outcome {
  const [india, panama] = [paid.debtIndia, paid.debtPanama]
  const failures = [panama.failure, india.failure].filter((failure) => failure !== undefined)
  if (failures.some(mayHaveHappened)) return { status: 'unknown' }
  if (panama.failure instanceof DebtPartiallyPaidFailure) return undefined
  if (debtIndia > 0 && debtPanama > 0 && failures.length === 1) {
    return india.failure
      ? { status: 'paid_in_part', pendingDebt: debtIndia, paidDebt: debtPanama }
      : { status: 'paid_in_part', pendingDebt: debtPanama, paidDebt: debtIndia }
  }
  if (failures[0]) return refusalOf(failures[0])
  return panama.value?.debtAlreadyPaid
    ? { status: 'paid_before', amount: totalDebt }
    : { status: 'paid', amount: totalDebt, returnToOrigin: true }
}

/** Only a card that its provider has refused is worth another attempt with the next. */
function refusalOf(failure: Failures): CancelDebtState {
  if (!(failure instanceof V3PaymentFailure)) return { status: mayHaveHappened(failure) ? 'unknown' : 'failed' }
  const { title, content } = failure
  return { status: 'card_refused', title, content }
}

injector.registerLazySingleton(
  CancelDebtCubit,
  (get) => new CancelDebtCubit(get(IDebtRepository), get(DebtInfoCubit), get(CardListCubit)),
)
