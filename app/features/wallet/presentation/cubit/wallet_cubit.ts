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
import type { WalletState } from './wallet_state'

/** Adds, changes and deletes cards. */
export class WalletCubit extends Cubit<WalletState> {
  constructor(
    private readonly repository: IWalletRepository,
    private readonly debtInfo: DebtInfoCubit,
  ) {
    super({ status: 'initial' })
  }

  async createCustomerVault(card: CardRequestModel): Promise<void> {
    this.emit({ status: 'loading' })
    const { failure, value } = await this.repository.createCustomerVault(card)
    if (!failure) return this.emit({ status: 'saved', card: value })
    if (failure instanceof CardIsDuplicatedFailure) this.emit({ status: 'duplicated' })
    this.emit({ status: mayHaveHappened(failure) ? 'not_saved' : 'refused' })
  }

  async updateCustomerVault(card: CardRequestModel, cardId: string, defaultCard: boolean): Promise<void> {
    this.emit({ status: 'loading' })
    const { failure } = await this.repository.updateCustomerVault(card, cardId, defaultCard)
    this.emit({ status: failure ? 'not_saved' : 'saved' })
  }

  async deleteVault(card: CardResponseModel): Promise<void> {
    this.emit({ status: 'loading' })
    const { failure } = await this.repository.deleteVault(card)
    if (!failure) return this.emit({ status: 'deleted' })
    if (failure instanceof DeletePaymentMethodUserHasOrdersInProgressFailure) return this.emit({ status: 'in_use' })
    const isInDebt =
      failure instanceof DeletePaymentMethodUserInDebtInZuviFailure ||
      failure instanceof DeletePaymentMethodUserInDebtInVarnokFailure
    const { value: amount } = isInDebt ? await this.debtInfo.getDebtInfo() : {}
    this.emit(amount === undefined ? { status: 'not_deleted' } : { status: 'in_debt', amount })
  }

  emitInitial(): void {
    this.emit({ status: 'initial' })
  }

  override forgetCustomer(): void {
    this.emitInitial()
  }
}

injector.registerLazySingleton(WalletCubit, (get) => new WalletCubit(get(IWalletRepository), get(DebtInfoCubit)))
