import { injector } from '@/app/core/DI/service_locator'
import type { CustomerMembershipModel, CustomerUserModel } from '@/app/features/profile/data/models/customer_user_model'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'

/** The membership that the customer has linked. */
export function getActiveMemberShip(
  { user }: { user?: CustomerUserModel } = injector.get(UserProfileCubit),
): CustomerMembershipModel | undefined {
  const membership = user?.settings?.memberships?.pricesmart
  return membership?.onboardingStatus === 'completed' ? membership : undefined
}

export function isExpiredMembership(membership: CustomerMembershipModel | undefined): boolean {
  return Date.parse(membership?.date ?? '') < Date.now()
}
