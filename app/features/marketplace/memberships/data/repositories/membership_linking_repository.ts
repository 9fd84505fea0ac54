import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { MembershipUserModel } from '../models/membership_user_model'
import { IMembershipLinkingRemoteSource, type CodeMethod } from '../sources/membership_linking_remote_source'

export abstract class IMembershipLinkingRepository {
  /** Once it was valid, the customer's membership is for a day, without asking. */
  abstract isMembershipValid(linkedId: string): Promise<Result<void>>
  abstract registerMembership(membershipNumber: string, handle: string): Promise<Result<MembershipUserModel>>
  abstract sendOtp(method: CodeMethod, handle: string): Promise<Result<void>>
  abstract verifyOtp(otp: string, handle: string): Promise<Result<void>>
}

const dayMs = 86_400_000

export class MembershipLinkingRepository implements IMembershipLinkingRepository {
  constructor(private readonly remoteSource: IMembershipLinkingRemoteSource) {}

  isMembershipValid(linkedId: string): Promise<Result<void>> {
    return repositoryGenericFunction(async () => {
      const { membershipValidAt = 0 } = preferences
      if (Date.now() < membershipValidAt + dayMs) return
      await this.remoteSource.isMembershipValid(linkedId)
      void preferences.set({ membershipValidAt: Date.now() })
    })
  }

  registerMembership(membershipNumber: string, handle: string): Promise<Result<MembershipUserModel>> {
    return repositoryGenericFunction(() => this.remoteSource.registerMembership(membershipNumber, handle))
  }

  sendOtp(method: CodeMethod, handle: string): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.remoteSource.sendOtp(method, handle))
  }

  verifyOtp(otp: string, handle: string): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.remoteSource.verifyOtp(otp, handle))
  }
}

injector.registerLazySingleton(
  IMembershipLinkingRepository,
  (get) => new MembershipLinkingRepository(get(IMembershipLinkingRemoteSource)),
)
