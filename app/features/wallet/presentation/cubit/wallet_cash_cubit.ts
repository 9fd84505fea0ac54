import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { IWalletRepository } from '../../data/repositories/wallet_repository'
import {
  WalletCashStateError,
  WalletCashStateInitial,
  WalletCashStateLoaded,
  WalletCashStateLoading,
  type WalletCashState,
} from './wallet_cash_state'

/** The customer's own balance. */
export class WalletCashCubit extends Cubit<WalletCashState> {
  constructor(private readonly repository: IWalletRepository) {
    super(new WalletCashStateInitial())
  }

  async getCashZuvi(): Promise<void> {
    const isGuest = preferences.token === AppEndpoints.socketJWToken
    if (isGuest) return this.emit(new WalletCashStateInitial())
    this.emit(new WalletCashStateLoading())
    const { failure, value } = await this.repository.getCashZUVI()
    this.emit(failure ? new WalletCashStateError() : new WalletCashStateLoaded(value))
  }

  override forgetCustomer(): void {
    this.emit(new WalletCashStateInitial())
  }
}

injector.registerLazySingleton(WalletCashCubit, (get) => new WalletCashCubit(get(IWalletRepository)))
