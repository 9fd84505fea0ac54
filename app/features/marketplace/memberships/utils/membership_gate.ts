import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'

/**
 * Stands before everything that opens a merchant, for those that sell to members of a club only. It lets all pass as
 * long as customers cannot link a membership.
 */
export function handleMembershipValidationsOnNavigation(proceed: () => void, _merchant: MerchantModel): void {
  proceed()
}
