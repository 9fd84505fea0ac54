import { v1 as newId } from 'uuid'
import { Cubit, forgetCustomer, type Leaving } from '@/app/core/cubit/cubit'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { mayHaveHappened, type Failures } from '@/app/core/error/failures'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { AppLocalDatabase } from '@/app/core/local_database/app_local_database'
import { AppLogger } from '@/app/core/logger/zuvi_logger'
import { LocalDateTime } from '@/app/core/model/local_date_time'
import { readableOf } from '@/app/core/model/readers'
import { preferences } from '@/app/core/preferences/preferences'
import { SocketRepository } from '@/app/core/socket/socket_repository'
import { ILoginRepository } from '@/app/features/authentication/data/repositories/login_repository'
import { refreshDebts } from '@/app/features/debt/utils/refresh_debts'
import { askUntilThere } from '@/app/utils/calls/ask_until_there'
import { shareRunning } from '@/app/utils/calls/share_running'
import { GrowingPauses } from '@/app/utils/time/growing_pauses'
import {
  CustomerUserSettings,
  EnumPurchaseStatus,
  SettingsPurchaseLogMemberships,
  type BankAccounts,
  type CustomerUserModel,
} from '../../data/models/customer_user_model'
import { UserProfileState } from './user_profile_state'

const initial = new UserProfileState({ status: 'initial' })

const readPurchases = readableOf(SettingsPurchaseLogMemberships)

/** The customer who is signed in. */
export class UserProfileCubit extends Cubit<UserProfileState> {
  /** Names the purchase of a membership that was started last. */
  transactionId: string | undefined
  /** The account may be gone. If the session has ended, it is. */
  isPerhapsDeleted = false

  constructor(
    private readonly repository: ILoginRepository,
    private readonly socket: SocketRepository,
    private readonly database: Pick<AppLocalDatabase, 'forgetCustomer'>,
    private readonly pauses: Pick<GrowingPauses, 'next' | 'restart'>,
    /** Something else is to be fetched whenever the customer has been. */
    private readonly onUserCheck?: () => void,
  ) {
    super(initial)
  }

  get user(): CustomerUserModel | undefined {
    return this.state.user
  }

  get bankAccount(): BankAccounts | undefined {
    return this.state.bankAccount
  }

  async userCheck(): Promise<void> {
    if (!preferences.isGuest) this.#admit()
    this.#load()
    if (preferences.isGuest) {
      void preferences.clearUserSesion()
      return this.emit(initial)
    }
    await this.#fetch()
    void this.#askAgain()
  }

  async #fetch(): Promise<void> {
    const { value: user } = preferences.isLogged ? await this.repository.checkUser() : {}
    this.emitUser(user)
    if (!user) return
    this.onUserCheck?.()
    void this.#tellPurchasesAgain()
  }

  readonly #askAgain = askUntilThere(
    () => this.user !== undefined || !preferences.isLogged,
    () => this.#fetch(),
  )

  /** Fetches the customer anew behind what the screen shows. Gives why that failed, if it did. */
  async userCheckRetry(): Promise<Failures | undefined> {
    if (!preferences.isLogged) return undefined
    const { failure, value: user } = await this.repository.checkUser()
    if (user) this.emitUser(user)
    return failure
  }

  /** Also asks what the corporate account says of the customer; without an answer, what was known holds. */
  async userCheckCorporate(): Promise<void> {
    this.#load()
    if (preferences.isGuest) return this.emit(initial)
    const { value } = await this.repository.checkUserCorporate()
    if (!value && this.user) void this.repository.setUserCorporateToCache(this.user)
    this.emitUser(value ?? this.user)
  }

  /** Without an answer, the customer stays known. What is heard of one who has left shows nobody. */
  emitUser(user: CustomerUserModel | undefined): void {
    if (preferences.isGuest) return
    this.emit(this.state.copyWith(user ? { status: 'loaded', user } : { status: 'failed' }))
  }

  /** Notes with the customer that the purchase of a membership has begun, or ended: what is paid must not be paid again. */
  async userUpdateSettingsMembership({ isCompleted = false } = {}): Promise<void> {
    // Whose session has ended over the payment tells of it when they are back.
    if ((preferences.isGuest || !preferences.isLogged) && !preferences.awaitedUserId) return

    const id = newId()
    if (!isCompleted) this.transactionId = id
    const entry = new SettingsPurchaseLogMemberships({
      id,
      transactionId: this.transactionId,
      createdAt: new LocalDateTime(Date.now()),
      provider: 'pricesmart',
      status: isCompleted ? EnumPurchaseStatus.completed : EnumPurchaseStatus.started,
    })
    // The phone may end the app before anything is answered.
    await this.#keepUntold([...this.#untold, entry])
    await this.userCheck()
    await this.tellPurchases()
    void this.#tellPurchasesAgain()
  }

  /** The steps of purchases that the backend may not have heard of, even if app or session have ended since. */
  get #untold(): readonly SettingsPurchaseLogMemberships[] {
    const { untoldPurchases } = preferences
    return untoldPurchases ? readPurchases(JSON.parse(untoldPurchases)) : []
  }

  #keepUntold(purchases: readonly SettingsPurchaseLogMemberships[]): Promise<boolean> {
    return preferences.set({ untoldPurchases: purchases.length > 0 ? JSON.stringify(purchases) : '' })
  }

  /**
   * Tells the backend what it may not have heard of, and gives why that failed. It replaces its whole log, so each entry
   * must build on those before, even if the customer can't be fetched.
   */
  readonly tellPurchases = shareRunning(async (): Promise<Failures | undefined> => {
    const { user } = this
    const untold = this.#untold
    if (!user || untold.length === 0) return undefined
    const settings = user.settings ?? new CustomerUserSettings({ purchaseLog: [] })
    const told = settings.purchaseLog.filter(({ id }) => !untold.some((entry) => entry.id === id))
    const purchaseLog = [...told, ...untold]
    this.emit(this.state.copyWith({ user: user.copyWith({ settings: settings.copyWith({ purchaseLog }) }) }))
    const { failure } = await this.repository.updateSettingUserMembership(purchaseLog)
    const isPaid = untold.some(({ status }) => status === EnumPurchaseStatus.completed)
    // Whoever has paid would be asked to pay again if that were forgotten, even where it is refused.
    if (failure && (isPaid || mayHaveHappened(failure))) return failure
    await this.#keepUntold(this.#untold.filter(({ id }) => !untold.some((entry) => entry.id === id)))
    // What is paid has changed the membership.
    if (isPaid) void this.userCheckRetry()
    return failure
  })

  readonly #tellPurchasesAgain = askUntilThere(
    () => preferences.untoldPurchases === '' || !preferences.isLogged,
    () => this.tellPurchases(),
  )

  /** The backend has ended the session already if that could not be renewed. */
  async logout({ hasExpired = false } = {}): Promise<void> {
    void device.crashReports.setUser('')
    void device.crashReports.setKey('phone', '')
    void device.crashReports.setKey('email', '')
    this.#load()
    this.socket.dispose()
    await preferences.clearUserName()
    const { token, userId } = preferences
    // Written at once: the app may be closed before the session is cleared.
    const isKept = preferences.set(
      hasExpired ? { awaitedUserId: userId, linesSince: '' } : { formerToken: token, formerUserId: userId },
    )
    await Promise.all([isKept, preferences.clearUserSesion()])
    // From here on no answer brings the customer back.
    forgetCustomer({ mayReturn: hasExpired })
    void this.socket.initSocket()
    if (hasExpired) return
    this.#forgetKept()
    this.pauses.restart()
    void this.#tellLogout()
  }

  /** What has waited since a session ran out is for the same customer alone. */
  #admit(): void {
    const { awaitedUserId, userId } = preferences
    if (!awaitedUserId) return
    void preferences.set({ awaitedUserId: '' })
    if (userId === awaitedUserId) return
    this.#forgetKept()
    // What has been begun since is kept anew by its holder.
    forgetCustomer({ isReplaced: true })
  }

  /** Drops what the phone keeps of them. */
  #forgetKept(): void {
    void preferences.forgetCustomer()
    device.webViews.forgetCustomer()
    this.database.forgetCustomer().catch((error) => AppLogger.error('What the customer left behind', error))
  }

  /** Until the backend hears of a logout, it tells this phone of the customer's orders. */
  readonly #tellLogout = shareRunning(async () => {
    while (preferences.formerToken) {
      const { formerToken, formerUserId, isLogged, userId } = preferences
      const isBack = isLogged && userId === formerUserId
      const { failure } = isBack ? {} : await this.repository.logout(formerToken)
      if (failure && mayHaveHappened(failure)) await this.pauses.next()
      else if (formerToken === preferences.formerToken) await preferences.set({ formerToken: '', formerUserId: '' })
    }
  })

  override forgetCustomer({ mayReturn }: Leaving = {}): void {
    if (!mayReturn) this.transactionId = undefined
    this.emit(new UserProfileState({ status: 'logged_out' }))
  }

  #load(): void {
    this.emit(this.state.copyWith({ status: 'loading' }))
  }

  override begin(): void {
    void this.userCheck()
    void this.#tellLogout()
  }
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
