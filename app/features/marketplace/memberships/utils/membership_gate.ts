import { injector } from '@/app/core/DI/service_locator'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { AppMembershipsCubit } from '../presentation/cubit/app_memberships_cubit'

/** Stands before everything that opens a merchant. Those that sell to members of a club only are for these. */
export function handleMembershipValidationsOnNavigation(proceed: () => void, merchant: MerchantModel): void {
  const { merchantsWithMemberships: clubs } = injector.get(AppMembershipsCubit).state
  const club = clubs?.availableMemberships.find(
    ({ linkedId }) => linkedId === merchant.id || linkedId === merchant.corporateId,
  )
  if (!clubs?.enabled || !club) return proceed()
  void import('./enter_club').then(({ enterClub }) => enterClub(club, proceed))
}
