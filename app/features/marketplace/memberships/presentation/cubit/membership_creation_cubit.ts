import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { mayHaveHappened, ServerFailure, type Failures } from '@/app/core/error/failures'
import { LocalDateTime } from '@/app/core/model/local_date_time'
import { preferences } from '@/app/core/preferences/preferences'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { lookUp } from '@/app/utils/calls/look_up'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import type { MembershipModel } from '../../data/models/memberships_list_model'
import { IMembershipLinkingRepository } from '../../data/repositories/membership_linking_repository'
import type { CodeMethod } from '../../data/sources/membership_linking_remote_source'
import { getActiveMemberShip } from '../../utils/active_membership'
import { MembershipCreationState } from './membership_creation_state'

/** Links a customer's membership, step by step. What asks the backend gives why it failed. */
export class MembershipCreationCubit extends Cubit<MembershipCreationState> {
  /** The club to link with. */
  provider: MembershipModel | undefined
  wrongCodeCount = 0
  #retryCounter = 0
  #lastRetryKey = ''
  /** An answer to a code has got lost, so the membership may be linked already. */
  #isUnanswered = false

  constructor(
    private readonly repository: IMembershipLinkingRepository,
    private readonly userProfile: UserProfileCubit,
    private readonly settings: GlobalSettingsCubit,
  ) {
    super(MembershipCreationState.initial)
  }

  goTo(step: 'bought' | 'number'): void {
    this.#change({ step })
  }

  onMembershipChange(membership: string): void {
    this.#change({ membership })
  }

  onMethodChange(method: CodeMethod): void {
    this.#change({ method })
  }

  onOtpChanged(otp: string): void {
    this.#change({ otp })
  }

  async registerMembership(membership: string): Promise<Failures | undefined> {
    const { failure, value: userInfo } = await this.#ask((handle) =>
      this.repository.registerMembership(membership, handle),
    )
    if (!failure) this.#change({ step: 'contact', userInfo })
    return failure
  }

  async sendOtp(method: CodeMethod): Promise<Failures | undefined> {
    const { failure } = await this.#ask((handle) => this.repository.sendOtp(method, handle))
    // The first code may come all the same.
    if (!failure || this.state.resendCount === 0) this.#change({ step: 'code' })
    return failure
  }

  async verifyOtp(): Promise<Failures | undefined> {
    const { failure } = await this.#ask(async (handle) => {
      const result = await this.repository.verifyOtp(this.state.otp, handle)
      const checked = this.userProfile.userCheckRetry()
      if (!result.failure) return result
      this.#isUnanswered ||= mayHaveHappened(result.failure)
      if (!this.#isUnanswered) return result
      await lookUp(checked)
      return getActiveMemberShip(this.userProfile) ? { value: undefined } : result
    })
    if (!failure) this.#change({ step: 'done' })
    return failure
  }

  /** Back to where the code goes to, for another one. */
  backNavigation(): void {
    this.#retryCounter = 0
    this.#lastRetryKey = ''
    this.#change({ step: 'contact', otp: '', resendCount: this.state.resendCount + 1 })
  }

  /** Whether the same thing has failed so often that the customer may go on without a linked membership. */
  isRetryAddCounter(key: string): boolean {
    if (!this.userProfile.user?.settings?.membershipsRetry?.pricesmart?.isRetry) return false
    const limit = this.settings.state.pricesmartSettings?.retry?.totalRetry ?? 2
    this.#retryCounter = key === this.#lastRetryKey ? Math.min(this.#retryCounter + 1, limit) : 1
    this.#lastRetryKey = key
    if (limit < 1 || this.#retryCounter !== limit) return false
    void preferences.set({
      isRetryNavigate: true,
      dateLastRetry: new LocalDateTime(Date.now()).toJSON().replace('T', ' '),
    })
    return true
  }

  async #ask<T>(call: (handle: string) => Promise<Result<T>>): Promise<Result<T>> {
    const handle = this.provider?.handle
    if (handle === undefined) return { failure: new ServerFailure() }
    this.#change({ isWorking: true })
    const result = await call(handle)
    this.#change({ isWorking: false })
    return result
  }

  #change(changes: Partial<MembershipCreationState>): void {
    this.emit(this.state.copyWith(changes))
  }
}

injector.registerFactory(
  MembershipCreationCubit,
  (get) =>
    new MembershipCreationCubit(get(IMembershipLinkingRepository), get(UserProfileCubit), get(GlobalSettingsCubit)),
)
