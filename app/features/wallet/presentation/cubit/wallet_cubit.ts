import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import {
  DeletePaymentMethodUserHasOrdersInProgressFailure,
  DeletePaymentMethodUserInDebtInVarnokFailure,
  DeletePaymentMethodUserInDebtInZuviFailure,
  mayHaveHappened,
  ServerFailure,
  type Failures,
} from '@/app/core/error/failures'
import { DebtInfoCubit } from '@/app/features/debt/presentation/cubit/debt_info_cubit'
import { lookUp } from '@/app/utils/calls/look_up'
import type { CardRequestModel } from '../../data/models/card_request_model'
import type { CardResponseModel } from '../../data/models/card_response_model'
import { IWalletRepository } from '../../data/repositories/wallet_repository'
import { CardListCubit } from './card_list_cubit'
import type { WalletState } from './wallet_state'

/** Adds, changes and deletes cards. */
export class WalletCubit extends Cubit<WalletState> {
  constructor(
    private readonly repository: IWalletRepository,
    private readonly debtInfo: DebtInfoCubit,
    private readonly cardList: CardListCubit,
  ) {
    super({ status: 'initial' })
  }

  createCustomerVault(request: CardRequestModel): Promise<void> {
    return this.emitOutcome({ status: 'loading' }, async () => {
      const known = this.cardList.cards
      const { failure, value } = await this.repository.createCustomerVault(request)
      if (!failure) {
        this.cardList.addLastCard(value)
        return { status: 'saved', card: value }
      }
      const card = await this.#findAdded(request, known)
      if (card) return { status: 'saved', card }
      if (mayHaveHappened(failure)) return { status: 'unknown' }
      // A session that can't be renewed now is no matter of the bank.
      const isUnauthorized = failure instanceof ServerFailure && failure.code === '401'
      return { status: isUnauthorized ? 'not_saved' : 'refused' }
    })
  }

  updateCustomerVault(card: CardRequestModel, cardId: string, defaultCard: boolean): Promise<void> {
    const isAsAsked = () => {
      const { name, ccexp } = card
      const kept = this.cardList.cards?.find(({ id }) => id === cardId)
      return kept?.copyWith({ name, ccexp, defaultCard }).equals(kept)
    }
    return this.emitOutcome({ status: 'loading' }, async () => {
      // Of the code alone nobody can tell whether it was changed.
      const isOnlyCode = isAsAsked()
      const { failure } = await this.repository.updateCustomerVault(card, cardId, defaultCard)
      const refresh = this.cardList.getAllCards()
      if (!failure) return { status: 'saved' }
      await lookUp(refresh)
      // Another phone may have removed it.
      if (this.cardList.cards?.every(({ id }) => id !== cardId)) return { status: 'deleted' }
      return { status: !isOnlyCode && isAsAsked() ? 'saved' : 'not_saved' }
    })
  }

  deleteVault(card: CardResponseModel): Promise<void> {
    return this.emitOutcome({ status: 'loading' }, async () => {
      const { failure } = await this.repository.deleteVault(card)
      await lookUp(this.cardList.getAllCards())
      const isThere = this.cardList.cards?.some(({ id }) => id === card.id)
      return failure && isThere ? this.#explain(failure) : { status: 'deleted' }
    })
  }

  emitInitial(): void {
    this.emit({ status: 'initial' })
  }

  override forgetCustomer(): void {
    this.newest()
    this.emitInitial()
  }

  /** The answer to this attempt, or to one before, may have got lost. */
  async #findAdded({ ccnumber, ccexp }: CardRequestModel, known: readonly CardResponseModel[] = []) {
    await lookUp(this.cardList.getAllCardsKeepingSelected())
    const added = this.cardList.cards
      ?.filter(({ id }) => !known.some((card) => card.id === id))
      .find((card) => ccnumber.endsWith(card.lastNumbers) && card.ccexp === ccexp)
    if (added) this.cardList.selectCard(added.id)
    return added
  }

  /** Tells why a card could not be deleted. */
  async #explain(failure: Failures): Promise<WalletState> {
    if (failure instanceof DeletePaymentMethodUserHasOrdersInProgressFailure) return { status: 'in_use' }
    const isInDebt =
      failure instanceof DeletePaymentMethodUserInDebtInZuviFailure ||
      failure instanceof DeletePaymentMethodUserInDebtInVarnokFailure
    const amount = isInDebt ? await this.debtInfo.getDebtBehind() : undefined
    return amount === undefined ? { status: 'not_deleted' } : { status: 'in_debt', amount }
  }
}

injector.registerLazySingleton(
  WalletCubit,
  (get) => new WalletCubit(get(IWalletRepository), get(DebtInfoCubit), get(CardListCubit)),
)
