import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { mayHaveHappened, type Failures } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { SocketRepository } from '@/app/core/socket/socket_repository'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { wait } from '@/app/utils/time/wait'
import type { SignupRequestModel } from '../../data/models/signup_request_model'
import type { UserSessionModel } from '../../data/models/user_session_model'
import { ILoginRepository } from '../../data/repositories/login_repository'
import type { EnumLoginType, EnumOtpNotificationType } from '../../enums/enum_login_type'
import type { LoginRefusal, LoginState } from './login_state'

/** Signs customers in with a code that they get on their phone. */
export class LoginCubit extends Cubit<LoginState> {
  /** Whoever orders a courier needs the account at once. */
  isFromCourier = false
  /** Belongs to the code that was sent last. */
  otpToken = ''
  /** A sign-up with that code got no answer. */
  #isPerhapsSignedUp = false

  constructor(
    private readonly repository: ILoginRepository,
    private readonly userProfile: UserProfileCubit,
    private readonly socket: SocketRepository,
    /** Has the delivery address compared with the customer's own ones. */
    private readonly updateLocationAddressFav: () => void,
  ) {
    super({ status: 'initial' })
  }

  async loginWithOtp(type: EnumLoginType, phone: string): Promise<void> {
    const isNewest = this.newest()
    this.emit({ status: 'sending' })
    const { failure, value } = await this.repository.loginWithOtp(type, phone)
    if (!isNewest()) return
    if (failure) return this.#tell(failure, 'failed', () => this.loginWithOtp(type, phone))
    this.otpToken = value
    this.#isPerhapsSignedUp = false
    new ZuviAnalytics().logLogin()
    this.emit({ status: 'code_sent' })
  }

  async resendOtp(type: EnumOtpNotificationType): Promise<void> {
    const isNewest = this.newest()
    this.emit({ status: 'resending' })
    const { failure } = await this.repository.resendOtp(type, this.otpToken)
    if (!isNewest()) return
    if (failure) this.#tell(failure, 'resend_failed', () => this.resendOtp(type))
    else this.emit({ status: 'code_resent' })
  }

  /** A right code signs in, even if the customer has turned away meanwhile. */
  async verifyOtp(code: string): Promise<void> {
    const isNewest = this.newest()
    this.emit({ status: 'checking_code' })
    const { failure, value } = await this.repository.verifyOtp(code, this.otpToken)
    if (!isNewest() && !value?.jwToken) return
    if (failure) {
      this.closeLottie()
      await wait(200)
      return this.#tell(failure, 'code_refused', () => this.verifyOtp(code))
    }
    await this.userProfile.userCheck()
    await wait(100)
    this.#signIn(value)
  }

  async signUpWithOtp(request: SignupRequestModel): Promise<void> {
    this.emit({ status: 'sending' })
    const { failure, value } = await this.repository.signUpWithOtp(request)
    if (failure) {
      if (!mayHaveHappened(failure))
        return this.emit({ status: this.#isPerhapsSignedUp ? 'perhaps_signed_up' : 'email_refused' })
      this.#isPerhapsSignedUp = true
      return this.emit({ status: 'sign_up_unanswered' })
    }
    const userCheck = this.userProfile.userCheck()
    if (this.isFromCourier) await userCheck
    new ZuviAnalytics().logSignUp()
    this.#signIn(value)
  }

  /** Only who has got an answer can have typed something wrong. */
  #tell(failure: Failures, refusal: LoginRefusal, tryAgain: () => Promise<void>): void {
    this.emit(
      mayHaveHappened(failure) ? { status: 'unanswered', tryAgain: () => void tryAgain() } : { status: refusal },
    )
  }

  #signIn(session: UserSessionModel): void {
    this.emit({ status: session.jwToken ? 'verified' : 'new_customer' })
    this.emit({ status: 'initial' })
    // Whoever still has to sign up goes on as a guest.
    if (!session.jwToken) return
    void this.sendFirebaseToken()
    void this.socket.reconectSocket()
    this.updateLocationAddressFav()
  }

  async sendFirebaseToken(): Promise<void> {
    await this.repository.sendFirebaseToken()
  }

  userValidate(): void {
    if (preferences.isLogged) this.emit({ status: 'signed_in' })
  }

  closeLottie(): void {
    this.emit({ status: 'code_checked' })
  }

  /** Also gives up what is on its way. */
  clearCubit(): void {
    this.newest()
    this.otpToken = ''
    this.initState()
  }

  initState(): void {
    this.emit({ status: 'initial' })
  }

  override begin(): void {
    this.userValidate()
  }
}

injector.registerLazySingleton(
  LoginCubit,
  (get) =>
    new LoginCubit(
      get(ILoginRepository),
      get(UserProfileCubit),
      get(SocketRepository),
      () => void get(LocationManagerCubit).updateLocationAddressFav(),
    ),
)
