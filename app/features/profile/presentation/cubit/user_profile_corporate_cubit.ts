import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { UserProfileCubit } from './user_profile_cubit'

type UserProfileCorporateState = 'initial' | 'loading' | 'loaded' | 'failed'

/** Whether it is known what the corporate account lets the customer do, asked before a courier is sent. */
export class UserProfileCorporateCubit extends Cubit<UserProfileCorporateState> {
  constructor(private readonly userProfile: UserProfileCubit) {
    super('initial')
  }

  async userCheckCorporate(): Promise<void> {
    this.emit('loading')
    await this.userProfile.userCheckCorporate()
    this.emit(this.userProfile.user ? 'loaded' : 'failed')
  }

  override forgetCustomer(): void {
    this.emit('initial')
  }
}

injector.registerLazySingleton(UserProfileCorporateCubit, (get) => new UserProfileCorporateCubit(get(UserProfileCubit)))
