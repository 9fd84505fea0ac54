import { injector } from '@/app/core/DI/service_locator'
import type {
  CustomerUserModel,
  SettingsPurchaseLogMemberships,
} from '@/app/features/profile/data/models/customer_user_model'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { EnumLoginType, EnumOtpNotificationType } from '../../enums/enum_login_type'
import type { SignupRequestModel } from '../models/signup_request_model'
import type { UserSessionModel } from '../models/user_session_model'
import { ILoginRemoteSource } from '../sources/login_remote_source'

export abstract class ILoginRepository {
  abstract checkUser(): Promise<Result<CustomerUserModel>>
  abstract checkUserCorporate(): Promise<Result<CustomerUserModel>>
  abstract setUserCorporateToCache(corporateUser: CustomerUserModel): Promise<void>
  abstract loginWithOtp(type: EnumLoginType, phone: string): Promise<Result<string>>
  abstract resendOtp(type: EnumOtpNotificationType, token: string): Promise<Result<void>>
  abstract verifyOtp(code: string, token: string): Promise<Result<UserSessionModel>>
  abstract signUpWithOtp(request: SignupRequestModel): Promise<Result<UserSessionModel>>
  abstract sendFirebaseToken(): Promise<Result<void>>
  abstract updateSettingUserMembership(log: readonly SettingsPurchaseLogMemberships[]): Promise<Result<string>>
  abstract logout(token: string): Promise<Result<string>>
}

export class LoginRepositoryImpl implements ILoginRepository {
  constructor(private readonly remoteSource: ILoginRemoteSource) {}

  checkUser(): Promise<Result<CustomerUserModel>> {
    return repositoryGenericFunction(() => this.remoteSource.checkUser())
  }
  checkUserCorporate(): Promise<Result<CustomerUserModel>> {
    return repositoryGenericFunction(() => this.remoteSource.checkUserCorporate())
  }
  setUserCorporateToCache(corporateUser: CustomerUserModel): Promise<void> {
    return this.remoteSource.setUserCorporateToCache(corporateUser)
  }
  loginWithOtp(type: EnumLoginType, phone: string): Promise<Result<string>> {
    return repositoryGenericFunction(() => this.remoteSource.loginWithOtp(type, phone))
  }
  resendOtp(type: EnumOtpNotificationType, token: string): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.remoteSource.resendOtp(type, token))
  }
  verifyOtp(code: string, token: string): Promise<Result<UserSessionModel>> {
    return repositoryGenericFunction(() => this.remoteSource.verifyOtp(code, token))
  }
  signUpWithOtp(request: SignupRequestModel): Promise<Result<UserSessionModel>> {
    return repositoryGenericFunction(() => this.remoteSource.signUpWithOtp(request))
  }
  sendFirebaseToken(): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.remoteSource.sendFirebaseToken())
  }
  updateSettingUserMembership(log: readonly SettingsPurchaseLogMemberships[]): Promise<Result<string>> {
    return repositoryGenericFunction(() => this.remoteSource.updateSettingUserMembership(log))
  }
  logout(token: string): Promise<Result<string>> {
    return repositoryGenericFunction(() => this.remoteSource.logout(token))
  }
}

injector.registerLazySingleton(ILoginRepository, (get) => new LoginRepositoryImpl(get(ILoginRemoteSource)))
