import { Cubit } from '@/app/core/cubit/cubit'
import { preferences } from '@/app/core/preferences/preferences'
import type { ILoginRepository } from '@/app/features/authentication/data/repositories/login_repository'
import type { CustomerUserModel } from '../../data/models/customer_user_model'
import {
  UserProfileCorporateStateError,
  UserProfileCorporateStateInitial,
  UserProfileCorporateStateLoaded,
  UserProfileCorporateStateLoading,
  type UserProfileCorporateState,
} from './user_profile_corporate_state'
import type { UserProfileCubit } from './user_profile_cubit'
import { UserProfileStateLogout } from './user_profile_state'

/** What the corporate account lets the customer do, asked before a courier is sent. */
export class UserProfileCorporateCubit extends Cubit<UserProfileCorporateState> {
  #user: CustomerUserModel | undefined

  constructor(
    private readonly repository: ILoginRepository,
    private readonly userProfile: UserProfileCubit,
  ) {
    super(new UserProfileCorporateStateInitial())
    userProfile.listen((state) => {
      if (state instanceof UserProfileStateLogout) this.#user = undefined
    })
  }

  async userCheckCorporate(): Promise<void> {
    this.emit(new UserProfileCorporateStateLoading())
    const { userId } = preferences
    const { value } = await this.repository.checkUserCorporate()
    if (userId !== preferences.userId) return this.setInitial()
    if (value) this.#user = value
    const user = this.#user ?? this.userProfile.user
    if (!value && user) void this.repository.setUserCorporateToCache(user)
    this.emit(user ? new UserProfileCorporateStateLoaded() : new UserProfileCorporateStateError())
  }

  setInitial(): void {
    this.emit(new UserProfileCorporateStateInitial())
  }
}
