import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { mayHaveHappened } from '@/app/core/error/failures'
import { ILoginRepository } from '@/app/features/authentication/data/repositories/login_repository'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { lookUp } from '@/app/utils/calls/look_up'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import type { CardYappiRequestModel } from '../../data/models/card_yappi_request_model'
import { IWalletRepository } from '../../data/repositories/wallet_repository'

/** It is "duplicated" when the customer has an account already. What has "failed" may work in a moment. */
type WalletYappiState = 'initial' | 'loading' | 'loaded' | 'failed' | 'refused' | 'duplicated'

/** Links the bank account of the customer's Yappy wallet. There is only one. */
export class WalletYappiCubit extends Cubit<WalletYappiState> {
  constructor(
    private readonly repository: IWalletRepository,
    private readonly loginRepository: ILoginRepository,
    private readonly userProfile: UserProfileCubit,
  ) {
    super('initial')
  }

  createCustomerVault(account: CardYappiRequestModel): Promise<void> {
    return this.emitOutcome('loading', async () => {
      const { failure, value: user } = await this.loginRepository.checkUser()
      if (failure) return 'failed'
      const [linked] = user.billing?.bankAccounts ?? []
      if (!linked) return this.#outcomeOf(await this.repository.createCustomerVaultYappy(account), account)
      this.userProfile.emitUser(user)
      // The answer to an earlier attempt may have got lost.
      return linked.accountNumber === account.accountNumber ? 'loaded' : 'duplicated'
    })
  }

  updateCustomerVault(account: CardYappiRequestModel, clientId: string): Promise<void> {
    return this.emitOutcome('loading', async () =>
      this.#outcomeOf(await this.repository.updateCustomerVaultYappy(account, clientId), account),
    )
  }

  emitInitial(): void {
    this.emit('initial')
  }

  override forgetCustomer(): void {
    this.newest()
    this.emitInitial()
  }

  /** Looks up whether the account is linked if the answer was lost. */
  async #outcomeOf({ failure }: Result<void>, account: CardYappiRequestModel): Promise<WalletYappiState> {
    if (!failure) return 'loaded'
    if (!mayHaveHappened(failure)) return 'refused'
    const { value: user } = (await lookUp(this.loginRepository.checkUser())) ?? {}
    const [linked] = user?.billing?.bankAccounts ?? []
    const { accountName, accountNumber, accountType } = account
    return linked?.copyWith({ accountName, accountNumber, accountType }).equals(linked) ? 'loaded' : 'failed'
  }
}

injector.registerLazySingleton(
  WalletYappiCubit,
  (get) => new WalletYappiCubit(get(IWalletRepository), get(ILoginRepository), get(UserProfileCubit)),
)
