import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { IWalletRepository } from '../../data/repositories/wallet_repository'
import { WalletCashState } from './wallet_cash_state'

const ofGuest = new WalletCashState({ isGuest: true })

/** The customer's own balance. What is known shows until there is something newer. */
export class WalletCashCubit extends Cubit<WalletCashState> {
  constructor(private readonly repository: IWalletRepository) {
    super(ofGuest)
  }

  async getCashZuvi(): Promise<void> {
    const { isGuest } = preferences
    if (isGuest) return this.emit(ofGuest)
    const isNewest = this.newest()
    this.emit(this.state.copyWith({ isGuest }))
    const { value: cash } = await this.repository.getCashZUVI()
    if (cash && isNewest()) this.emit(new WalletCashState({ isGuest, cash }))
  }

  override forgetCustomer(): void {
    this.newest()
    this.emit(ofGuest)
  }
}

injector.registerLazySingleton(WalletCashCubit, (get) => new WalletCashCubit(get(IWalletRepository)))
