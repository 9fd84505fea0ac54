import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import {
  CardIsDuplicatedFailure,
  DeletePaymentMethodUserHasOrdersInProgressFailure,
  DeletePaymentMethodUserInDebtInVarnokFailure,
  DeletePaymentMethodUserInDebtInZuviFailure,
  mayHaveHappened,
} from '@/app/core/error/failures'
import { DebtInfoCubit } from '@/app/features/debt/presentation/cubit/debt_info_cubit'
import type { CardRequestModel } from '../../data/models/card_request_model'
import type { CardResponseModel } from '../../data/models/card_response_model'
import { IWalletRepository } from '../../data/repositories/wallet_repository'
import {
  WalletStateCardDuplicatedError,
  WalletStateDebtError,
  WalletStateDeleteCard,
  WalletStateError,
  WalletStateHasOrderInProgressError,
  WalletStateInitial,
  WalletStateLoaded,
  WalletStateLoading,
  type WalletState,
} from './wallet_state'

/** Adds, changes and deletes cards. */
export class WalletCubit extends Cubit<WalletState> {
  constructor(
    private readonly repository: IWalletRepository,
    private readonly debtInfo: DebtInfoCubit,
  ) {
    super(new WalletStateInitial())
  }

  async createCustomerVault(card: CardRequestModel): Promise<void> {
    this.emit(new WalletStateLoading())
    const { failure, value } = await this.repository.createCustomerVault(card)
    if (!failure) return this.emit(new WalletStateLoaded(value))
    if (failure instanceof CardIsDuplicatedFailure) this.emit(new WalletStateCardDuplicatedError())
    this.emit(new WalletStateError(mayHaveHappened(failure), true))
  }

  async updateCustomerVault(card: CardRequestModel, cardId: string, defaultCard: boolean): Promise<void> {
    this.emit(new WalletStateLoading())
    const { failure } = await this.repository.updateCustomerVault(card, cardId, defaultCard)
    this.emit(failure ? new WalletStateError(true, true) : new WalletStateLoaded())
  }

  async deleteVault(card: CardResponseModel): Promise<void> {
    this.emit(new WalletStateLoading())
    const { failure } = await this.repository.deleteVault(card)
    if (!failure) return this.emit(new WalletStateDeleteCard())
    if (failure instanceof DeletePaymentMethodUserHasOrdersInProgressFailure)
      return this.emit(new WalletStateHasOrderInProgressError())
    const isInDebt =
      failure instanceof DeletePaymentMethodUserInDebtInZuviFailure ||
      failure instanceof DeletePaymentMethodUserInDebtInVarnokFailure
    if (!isInDebt) return this.emit(new WalletStateError(true, false))
    const { value: amount } = await this.debtInfo.getDebtInfo()
    this.emit(amount === undefined ? new WalletStateError(false, false) : new WalletStateDebtError(amount))
  }

  emitInitial(): void {
    this.emit(new WalletStateInitial())
  }

  override forgetCustomer(): void {
    this.emitInitial()
  }
}

injector.registerLazySingleton(WalletCubit, (get) => new WalletCubit(get(IWalletRepository), get(DebtInfoCubit)))
