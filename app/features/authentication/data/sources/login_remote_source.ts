import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { genToken, HttpClient } from '@/app/core/http/http_client'
import { PageInterceptor } from '@/app/core/http/interceptors/page_interceptor'
import { model } from '@/app/core/model/model'
import { field, optional, text } from '@/app/core/model/readers'
import { textOf } from '@/app/core/model/value'
import { NotificationsRepository } from '@/app/core/notification_handler/notifications_repository'
import { preferences } from '@/app/core/preferences/preferences'
import {
  CustomerUserModel,
  type SettingsPurchaseLogMemberships,
} from '@/app/features/profile/data/models/customer_user_model'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { shareRunning } from '@/app/utils/calls/share_running'
import type { EnumLoginType, EnumOtpNotificationType } from '../../enums/enum_login_type'
import { formDataOf } from '../../utils/form_data_of'
import { sendSettingsUser } from '../../utils/send_settings_user'
import type { SignupRequestModel } from '../models/signup_request_model'
import { UserSessionModel } from '../models/user_session_model'

class OtpMetadata extends model({ action: ['action', optional(text)] }) {}
class OtpInfo extends model({ token: ['token', text, 'secret'], metadata: ['metadata', optional(OtpMetadata)] }) {}
class OtpAnswer extends model({ otpInfo: ['otp_info', OtpInfo] }) {}

/** Signs customers in and out, fetches them, and keeps their session. */
export abstract class ILoginRemoteSource {
  abstract checkUser(): Promise<CustomerUserModel>
  /** Fetches the customer with what the corporate account says of them. */
  abstract checkUserCorporate(): Promise<CustomerUserModel>
  abstract setUserCorporateToCache(corporateUser: CustomerUserModel): Promise<void>
  /** Sends a code and gives the token that it is verified with. */
  abstract loginWithOtp(type: EnumLoginType, phone: string): Promise<string>
  abstract resendOtp(type: EnumOtpNotificationType, token: string): Promise<void>
  abstract verifyOtp(code: string, token: string): Promise<UserSessionModel>
  abstract signUpWithOtp(request: SignupRequestModel): Promise<UserSessionModel>
  /** Tells where the phone gets its notifications, unless the backend knows. */
  abstract sendFirebaseToken(): Promise<void>
  abstract updateSettingUserMembership(log: readonly SettingsPurchaseLogMemberships[]): Promise<string>
  abstract logout(token: string): Promise<string>
}

export class LoginRemoteSource implements ILoginRemoteSource {
  constructor(
    private readonly httpClient: HttpClient,
    /** Signs nothing, for a session that the app has ended already. */
    private readonly plainClient: HttpClient,
    private readonly notifications: NotificationsRepository,
  ) {}

  checkUser(): Promise<CustomerUserModel> {
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ url: AppEndpoints.customerUser })
      const user = CustomerUserModel.fromJson(data)
      await preferences.set({ ...corporateFlagsOf(user), vaultPassphrase: passphraseOf(user) })
      this.#nameCustomer()
      return user
    }, 'CHECK_USER')
  }

  checkUserCorporate(): Promise<CustomerUserModel> {
    return serviceGenericFunction(async () => {
      const [corporate, user] = await Promise.all(
        [AppEndpoints.customerUserCorporate, AppEndpoints.customerUser].map(async (url) => {
          const { data } = await this.httpClient.send({ url, timeoutMs: 15_000 })
          return CustomerUserModel.fromJson(data)
        }),
      )
      void this.setUserCorporateToCache(corporate!)
      void preferences.set({ vaultPassphrase: passphraseOf(user!) })
      const isCorporate = corporate!.settings?.isCorporate
      return user!.copyWith({ settings: user!.settings?.copyWith({ isCorporate }) })
    }, 'CHECK_USER_CORPORATE')
  }

  async setUserCorporateToCache(corporateUser: CustomerUserModel): Promise<void> {
    const corporateId = `${corporateUser.settings?.corporateInfo?.corporateId ?? ''}`
    await preferences.set({ corporateId, ...corporateFlagsOf(corporateUser) })
  }

  loginWithOtp(type: EnumLoginType, phone: string): Promise<string> {
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({
        method: 'POST',
        url: AppEndpoints.loginWithOtp,
        body: {
          login_type: type,
          username: preferences.phoneCode + phone,
          zuvi_autofill_hash: await device.smsCodes.getAppSignature(),
        },
      })
      const { token, metadata } = field('data', OtpAnswer)(data).otpInfo
      const action = metadata?.action
      if (action !== undefined) await preferences.set({ isNewSignup: action.toLowerCase() === 'new_signup' })
      return token
    }, 'LOGIN_WITH_OTP')
  }

  resendOtp(type: EnumOtpNotificationType, token: string): Promise<void> {
    return serviceGenericFunction(async () => {
      const body = { token, notification_type: type }
      await this.httpClient.send({ method: 'POST', url: AppEndpoints.otpResend, body })
    }, 'RESEND_OTP')
  }

  verifyOtp(code: string, token: string): Promise<UserSessionModel> {
    return serviceGenericFunction(async () => {
      const body = { token, code, platform: 'mobile', expire_in: '48h' }
      const { data } = await this.httpClient.send({ method: 'POST', url: AppEndpoints.otpVerify, body })
      const session = field('data', UserSessionModel)(data)
      await this.#keepTokens(session)
      const { customerUser } = session
      if (customerUser) {
        const { firstName, lastName, phone, email = '' } = customerUser
        await preferences.set({ emailUser: email, userName: `${firstName} ${lastName}`, phoneNumber: phone })
      }
      await preferences.set({ isLogged: true })
      this.#nameCustomer()
      return session
    }, 'VERIFY_OTP')
  }

  signUpWithOtp(request: SignupRequestModel): Promise<UserSessionModel> {
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ method: 'POST', url: AppEndpoints.otpSignUp, body: request })
      const session = field('data', UserSessionModel)(data)
      await this.#keepTokens(session)
      const { firstName, lastName, phone, email } = request
      const userName = `${firstName} ${lastName}`
      await preferences.set({ emailUser: email, userName, phoneNumber: phone, isLogged: true })
      return session
    }, 'SIGNUP_WITH_OTP')
  }

  readonly sendFirebaseToken = shareRunning(() =>
    serviceGenericFunction(async () => {
      const address = await this.notifications.getMyToken()
      if (address === preferences.knownPushAddress) return
      await this.httpClient.send({ method: 'POST', url: AppEndpoints.firebaseToken, body: { push_token: address } })
      await preferences.set({ knownPushAddress: address })
    }, 'SEND_FIREBASE_TOKEN'),
  )

  updateSettingUserMembership(log: readonly SettingsPurchaseLogMemberships[]): Promise<string> {
    return serviceGenericFunction(async () => {
      const body = formDataOf({ settings: { memberships_purchase_log: log.map((entry) => entry.toJSON()) } })
      const { data } = await this.httpClient.send({ method: 'PUT', url: AppEndpoints.customerUser, body })
      return `ok ${textOf(data)}`
    }, 'SEND_SETTINGS_USER_MEMBERSHIP')
  }

  logout(token: string): Promise<string> {
    return serviceGenericFunction(async () => {
      const headers = { Authorization: genToken(token) }
      const { data } = await this.plainClient.send({ method: 'POST', url: AppEndpoints.logout, headers })
      return textOf(data)
    }, 'LOGOUT')
  }

  async #keepTokens({ jwToken, customerUser }: UserSessionModel): Promise<void> {
    if (!jwToken) return
    const { jwt, refreshToken } = jwToken
    await preferences.set({ token: jwt, userId: customerUser?.id ?? '', refreshToken })
    // It reports its own failure, and nothing depends on it.
    sendSettingsUser(this.httpClient).catch(() => {})
  }

  /** Tells crash reporting whose errors these are. */
  #nameCustomer(): void {
    const { emailUser, phoneNumber } = preferences
    void device.crashReports.setUser(emailUser)
    void device.crashReports.setKey('phone', phoneNumber)
    void device.crashReports.setKey('email', emailUser)
  }
}

const passphraseOf = ({ settings }: CustomerUserModel) => settings?.accessToken ?? ''

function corporateFlagsOf({ settings }: CustomerUserModel) {
  const details = settings?.corporateInfo?.userDetails?.[0]
  return {
    isCorporate: settings?.isCorporate === true && details?.status !== 0,
    isMarketCorporate: Boolean(details?.menusEnable),
    isCourierCorporate: Boolean(details?.trovaskEnable),
  }
}

injector.registerLazySingleton(
  ILoginRemoteSource,
  (get) =>
    new LoginRemoteSource(get(HttpClient), new HttpClient([new PageInterceptor()]), get(NotificationsRepository)),
)
