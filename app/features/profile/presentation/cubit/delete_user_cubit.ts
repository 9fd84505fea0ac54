import { injector } from '@/app/core/DI/service_locator'
import {
  AccountIsCorporateFailure,
  HasOrderInProgressFailure,
  mayHaveHappened,
  UserInDebtFailure,
  type Failures,
} from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { ReasonCubit } from '@/app/shared/presentation/cubit/reason_cubit'
import { lookUp } from '@/app/utils/calls/look_up'
import { IDeleteUserRepository } from '../../data/repositories/delete_user_repository'
import { UserProfileCubit } from './user_profile_cubit'

/** What may still stand in the way. */
export type Obstacle = 'debt' | 'company' | 'order' | 'failure' | 'unknown'

/** Deletes the customer's account. */
export class DeleteUserCubit extends ReasonCubit {
  constructor(
    private readonly repository: IDeleteUserRepository,
    private readonly userProfile: UserProfileCubit,
  ) {
    super({ minLength: 5 })
  }

  /** Begins anew, and gives whether there are reasons to choose from. */
  async getDeleteUserReason(): Promise<boolean> {
    this.change({ isWorking: true, reasons: [], selectedReason: '', otherReason: '' })
    const { value: reasons } = await this.repository.getReasonsForDeletingUser()
    this.change({ isWorking: false, reasons })
    return reasons !== undefined
  }

  /** Once the account is gone, the customer is signed out. Gives nothing if the session has run out instead. */
  async deleteUser(): Promise<Obstacle | 'deleted' | undefined> {
    const { selectedReason, otherReason } = this.state
    this.change({ isWorking: true })
    const { failure } = await this.repository.deleteUser(preferences.userId, otherReason || selectedReason)
    if (!failure) await this.userProfile.logout()
    const outcome = failure ? await this.#explain(failure) : 'deleted'
    this.change({ isWorking: false })
    return outcome
  }

  async #explain(failure: Failures): Promise<Obstacle | 'deleted' | undefined> {
    if (failure instanceof UserInDebtFailure) return 'debt'
    if (failure instanceof AccountIsCorporateFailure) return 'company'
    if (failure instanceof HasOrderInProgressFailure) return 'order'
    if (!mayHaveHappened(failure)) return preferences.isGuest ? undefined : 'failure'
    // With an account its session ends, which shows at the next request.
    this.userProfile.isPerhapsDeleted = true
    await lookUp(this.userProfile.userCheckRetry())
    this.userProfile.isPerhapsDeleted = false
    return preferences.isGuest ? 'deleted' : 'unknown'
  }
}

injector.registerFactory(
  DeleteUserCubit,
  (get) => new DeleteUserCubit(get(IDeleteUserRepository), get(UserProfileCubit)),
)
