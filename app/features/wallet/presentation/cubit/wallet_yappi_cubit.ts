import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { ILoginRepository } from '@/app/features/authentication/data/repositories/login_repository'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import type { CardYappiRequestModel } from '../../data/models/card_yappi_request_model'
import { IWalletRepository } from '../../data/repositories/wallet_repository'

/** It is "duplicated" when the customer has an account already. */
type WalletYappiState = 'initial' | 'loading' | 'loaded' | 'failed' | 'duplicated'

/** Links the bank account of the customer's Yappy wallet. There is only one. */
export class WalletYappiCubit extends Cubit<WalletYappiState> {
  constructor(
    private readonly repository: IWalletRepository,
    private readonly loginRepository: ILoginRepository,
    private readonly userProfile: UserProfileCubit,
  ) {
    super('initial')
  }

  async createCustomerVault(account: CardYappiRequestModel): Promise<void> {
    this.emit('loading')
    const { failure, value: user } = await this.loginRepository.checkUser()
    if (failure) return this.emit('failed')
    if (user.billing?.bankAccounts?.length) {
      this.userProfile.emitUser(user)
      return this.emit('duplicated')
    }
    const result = await this.repository.createCustomerVaultYappy(account)
    this.emit(result.failure ? 'failed' : 'loaded')
  }

  async updateCustomerVault(account: CardYappiRequestModel, clientId: string): Promise<void> {
    this.emit('loading')
    const { failure } = await this.repository.updateCustomerVaultYappy(account, clientId)
    this.emit(failure ? 'failed' : 'loaded')
  }

  emitInitial(): void {
    this.emit('initial')
  }

  override forgetCustomer(): void {
    this.emitInitial()
  }
}

injector.registerLazySingleton(
  WalletYappiCubit,
  (get) => new WalletYappiCubit(get(IWalletRepository), get(ILoginRepository), get(UserProfileCubit)),
)
