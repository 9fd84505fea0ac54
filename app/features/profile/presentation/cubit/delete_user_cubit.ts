import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { AccountIsCorporateFailure, HasOrderInProgressFailure, UserInDebtFailure } from '@/app/core/error/failures'
import { record } from '@/app/core/model/value'
import { preferences } from '@/app/core/preferences/preferences'
import { others } from '@/app/shared/domain/others'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { IDeleteUserRepository } from '../../data/repositories/delete_user_repository'
import { UserProfileCubit } from './user_profile_cubit'

interface Fields {
  isWorking: boolean
  reasons: readonly string[]
  selectedReason: string
  /** The customer's own words. */
  otherReason: string
}

/** How far the customer is with leaving for good. */
export class DeleteUserState extends record<Fields>() {
  get canDelete(): boolean {
    return this.selectedReason === others ? this.otherReason.length >= 5 : this.selectedReason !== ''
  }
}

/** What may still stand in the way. */
export type Obstacle = 'debt' | 'company' | 'order' | 'failure'

const start = new DeleteUserState({ isWorking: false, reasons: [], selectedReason: '', otherReason: '' })

/** Deletes the customer's account. */
export class DeleteUserCubit extends Cubit<DeleteUserState> {
  constructor(
    private readonly repository: IDeleteUserRepository,
    private readonly userProfile: UserProfileCubit,
  ) {
    super(start)
  }

  /** Begins anew, and gives whether there are reasons to choose from. */
  async getDeleteUserReason(): Promise<boolean> {
    this.emit(start.copyWith({ isWorking: true }))
    const { value: reasons } = await this.repository.getReasonsForDeletingUser()
    this.emit(start.copyWith({ reasons }))
    return reasons !== undefined
  }

  setSelectedReason(selectedReason: string): void {
    this.emit(this.state.copyWith({ selectedReason, ...(selectedReason !== others && { otherReason: '' }) }))
  }

  setOtherReason(otherReason: string): void {
    this.emit(this.state.copyWith({ otherReason }))
  }

  /** Once the account is gone, the customer is signed out. */
  async deleteUser(): Promise<Obstacle | undefined> {
    const { selectedReason, otherReason } = this.state
    this.emit(this.state.copyWith({ isWorking: true }))
    const version = UtilApiVersion.versionOf(this.userProfile.user?.settings)
    const { failure } = await this.repository.deleteUser(preferences.userId, otherReason || selectedReason, version)
    if (!failure) await this.userProfile.logout()
    this.emit(this.state.copyWith({ isWorking: false }))
    if (failure instanceof UserInDebtFailure) return 'debt'
    if (failure instanceof AccountIsCorporateFailure) return 'company'
    if (failure instanceof HasOrderInProgressFailure) return 'order'
    return failure && 'failure'
  }
}

injector.registerFactory(
  DeleteUserCubit,
  (get) => new DeleteUserCubit(get(IDeleteUserRepository), get(UserProfileCubit)),
)
