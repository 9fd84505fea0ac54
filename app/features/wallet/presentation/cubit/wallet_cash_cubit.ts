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
  #lastRequest: unknown

  constructor(private readonly repository: IWalletRepository) {
    super(new WalletCashStateInitial())
  }

  async getCashZuvi(): Promise<void> {
    const isGuest = preferences.token === AppEndpoints.socketJWToken
    if (isGuest) return this.emit(new WalletCashStateInitial())
    // What is known shows until there is something newer.
    const isKnown = this.state instanceof WalletCashStateLoaded
    if (!isKnown) this.emit(new WalletCashStateLoading())
    const request = (this.#lastRequest = this.repository.getCashZUVI())
    const { failure, value } = await request
    if (request !== this.#lastRequest) return
    if (!failure) this.emit(new WalletCashStateLoaded(value))
    else if (!isKnown) this.emit(new WalletCashStateError())
  }

  override forgetCustomer(): void {
    this.#lastRequest = undefined
    this.emit(new WalletCashStateInitial())
  }
}

injector.registerLazySingleton(WalletCashCubit, (get) => new WalletCashCubit(get(IWalletRepository)))
