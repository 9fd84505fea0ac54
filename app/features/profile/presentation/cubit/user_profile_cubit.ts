import { v1 as newId } from 'uuid'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { Cubit, forgetCustomer } from '@/app/core/cubit/cubit'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { mayHaveHappened } from '@/app/core/error/failures'
import { AppLocalDatabase } from '@/app/core/local_database/app_local_database'
import { AppLogger } from '@/app/core/logger/zuvi_logger'
import { LocalDateTime } from '@/app/core/model/local_date_time'
import { preferences } from '@/app/core/preferences/preferences'
import { SocketRepository } from '@/app/core/socket/socket_repository'
import { ILoginRepository } from '@/app/features/authentication/data/repositories/login_repository'
import { refreshDebts } from '@/app/features/debt/utils/refresh_debts'
import { InternetCubit } from '@/app/shared/presentation/cubit/internet_cubit'
import { shareRunning } from '@/app/utils/calls/share_running'
import { GrowingPauses } from '@/app/utils/time/growing_pauses'
import {
  CustomerUserSettings,
  EnumPurchaseStatus,
  SettingsPurchaseLogMemberships,
  type BankAccounts,
  type CustomerUserModel,
} from '../../data/models/customer_user_model'
import {
  UserProfileStateErrorCheckUser,
  UserProfileStateInitial,
  UserProfileStateLoading,
  UserProfileStateLogout,
  UserProfileStateUserCheck,
  userOf,
  type UserProfileState,
} from './user_profile_state'

/** The customer who is signed in. */
export class UserProfileCubit extends Cubit<UserProfileState> {
  /** As last fetched. */
  user: CustomerUserModel | undefined
  /** The one of the Yappy wallet. */
  bankAccount: BankAccounts | undefined
  /** Names the purchase of a membership that was started last. */
  transactionId: string | undefined

  constructor(
    private readonly repository: ILoginRepository,
    private readonly socket: SocketRepository,
    private readonly database: Pick<AppLocalDatabase, 'forgetCustomer'>,
    private readonly pauses: Pick<GrowingPauses, 'next' | 'restart'>,
    /** Something else is to be fetched whenever the customer has been. */
    private readonly onUserCheck?: () => void,
  ) {
    super(new UserProfileStateInitial())
  }

  async userCheck({ fromBankAccount = false, fromDetailOrder = false } = {}): Promise<void> {
    this.emit(new UserProfileStateLoading())
    if (this.#isGuest) {
      void preferences.clearUserSesion()
      return this.emit(new UserProfileStateInitial())
    }
    const { value: user } = preferences.isLogged ? await this.repository.checkUser() : {}
    if (this.#isGuest) return
    if (!user) return this.emit(new UserProfileStateErrorCheckUser(this.user, fromBankAccount || fromDetailOrder))
    this.bankAccount = firstBankAccountOf(user)
    this.user = user
    this.onUserCheck?.()
    this.emit(new UserProfileStateUserCheck(user, false, fromDetailOrder, fromBankAccount))
  }

  /** Fetches the customer anew behind what the screen shows. Only the state tells what came of it. */
  async userCheckRetry(): Promise<boolean> {
    if (!preferences.isLogged) return false
    const { value: user } = await this.repository.checkUser()
    if (!user) return false
    this.user = user
    this.emit(new UserProfileStateUserCheck(user))
    return false
  }

  /** Also asks what the corporate account says of the customer; without an answer, what was known holds. */
  async userCheckCorporate({ fromListener = false } = {}): Promise<void> {
    const previous = this.state
    this.emit(new UserProfileStateLoading())
    if (this.#isGuest) return this.emit(new UserProfileStateInitial())
    const { userId } = preferences
    const { value } = await this.repository.checkUserCorporate()
    if (userId !== preferences.userId) return
    if (value) {
      this.user = value
      return this.emit(new UserProfileStateUserCheck(value, fromListener))
    }
    if (!(previous instanceof UserProfileStateUserCheck)) return this.emit(previous)
    const { fromDetailOrder, fromBankAccount } = previous
    void this.repository.setUserCorporateToCache(this.user ?? previous.user)
    if (!this.user) return this.emit(previous)
    this.emit(new UserProfileStateUserCheck(this.user, fromListener, fromDetailOrder, fromBankAccount))
  }

  /** Shows a customer who came with the answer to something else. */
  emitUser(user: CustomerUserModel): void {
    if (this.#isGuest) return
    this.emit(new UserProfileStateLoading())
    this.bankAccount = firstBankAccountOf(user)
    this.emit(new UserProfileStateUserCheck(user, false, true, true))
  }

  /** Notes with the customer that the purchase of a membership has begun, or ended. */
  async userUpdateSettingsMembership({ isCompleted = false } = {}): Promise<void> {
    await this.userCheck()
    const user = userOf(this.state)
    if (this.#isGuest || !preferences.isLogged || !user) return

    const id = newId()
    if (!isCompleted) this.transactionId = id
    const entry = new SettingsPurchaseLogMemberships({
      id,
      transactionId: this.transactionId,
      createdAt: new LocalDateTime(Date.now()),
      provider: 'pricesmart',
      status: isCompleted ? EnumPurchaseStatus.completed : EnumPurchaseStatus.started,
    })
    const settings = user.settings ?? new CustomerUserSettings({ purchaseLog: [] })
    const purchaseLog = [...settings.purchaseLog, entry]
    // The backend replaces its whole log, so the next entry must build on this one even if the customer can't be fetched.
    this.user = user.copyWith({ settings: settings.copyWith({ purchaseLog }) })
    await this.repository.updateSettingUserMembership(purchaseLog)
  }

  /** The backend has ended the session already if that could not be renewed. */
  async logout({ hasExpired = false } = {}): Promise<void> {
    void device.crashReports.setUser('')
    void device.crashReports.setKey('phone', '')
    void device.crashReports.setKey('email', '')
    this.emit(new UserProfileStateLoading())
    this.socket.dispose()
    await preferences.clearUserName()
    const { token, userId } = preferences
    await preferences.clearUserSesion()
    // From here on no answer brings the customer back.
    forgetCustomer({ mayReturn: hasExpired })
    void this.socket.initSocket()
    this.emit(new UserProfileStateLogout())
    if (hasExpired) return
    this.database.forgetCustomer().catch((error) => AppLogger.error('What the customer left behind', error))
    await preferences.set({ formerToken: token, formerUserId: userId })
    this.pauses.restart()
    void this.#tellLogout()
  }

  /** Until the backend hears of a logout, it tells this phone of the customer's orders. */
  readonly #tellLogout = shareRunning(async () => {
    for (let { formerToken } = preferences; formerToken; { formerToken } = preferences) {
      const isBack = preferences.isLogged && preferences.userId === preferences.formerUserId
      const { failure } = isBack ? {} : await this.repository.logout(formerToken)
      if (failure && mayHaveHappened(failure)) await this.pauses.next()
      else if (formerToken === preferences.formerToken) await preferences.set({ formerToken: '' })
    }
  })

  override forgetCustomer(): void {
    this.user = this.bankAccount = this.transactionId = undefined
  }

  get #isGuest(): boolean {
    return preferences.token === AppEndpoints.socketJWToken
  }

  override begin(): void {
    void this.userCheck()
    void this.#tellLogout()
  }
}

function firstBankAccountOf({ billing }: CustomerUserModel): BankAccounts | undefined {
  return billing?.bankAccounts?.[0]
}

injector.registerLazySingleton(
  UserProfileCubit,
  (get) =>
    new UserProfileCubit(
      get(ILoginRepository),
      get(SocketRepository),
      get(AppLocalDatabase),
      new GrowingPauses(get(InternetCubit)),
      () => {
        void refreshDebts()
        void get(ILoginRepository).sendFirebaseToken()
      },
    ),
)
