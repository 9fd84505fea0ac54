import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { ILoginRepository } from '@/app/features/authentication/data/repositories/login_repository'
import type { CustomerUserModel } from '../../data/models/customer_user_model'
import { UserProfileCubit } from './user_profile_cubit'

type UserProfileCorporateState = 'initial' | 'loading' | 'loaded' | 'failed'

/** What the corporate account lets the customer do, asked before a courier is sent. */
export class UserProfileCorporateCubit extends Cubit<UserProfileCorporateState> {
  #user: CustomerUserModel | undefined

  constructor(
    private readonly repository: ILoginRepository,
    private readonly userProfile: UserProfileCubit,
  ) {
    super('initial')
  }

  async userCheckCorporate(): Promise<void> {
    this.emit('loading')
    const { value } = await this.repository.checkUserCorporate()
    if (value) this.#user = value
    const user = this.#user ?? this.userProfile.user
    if (!value && user) void this.repository.setUserCorporateToCache(user)
    this.emit(user ? 'loaded' : 'failed')
  }

  override forgetCustomer(): void {
    this.#user = undefined
    this.emit('initial')
  }
}

injector.registerLazySingleton(
  UserProfileCorporateCubit,
  (get) => new UserProfileCorporateCubit(get(ILoginRepository), get(UserProfileCubit)),
)
