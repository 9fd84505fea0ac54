import * as failures from '@/app/core/error/failures'

/** Why there is no fare, or no order. Those of the company are also the keys of their texts. */
export type CourierRefusal =
  | 'corporate_disable_for_courier'
  | 'corporate_disable_for_marketplace'
  | 'corporate_disable_with_account'
  | 'corporate_insufficient_balance'
  | 'out_of_coverage'
  | 'blocked'
  | 'unknown'

const refusals = new Map<unknown, CourierRefusal>([
  [failures.CorporateDisableForCourierFailure, 'corporate_disable_for_courier'],
  [failures.CorporateDisableForMarketplaceFailure, 'corporate_disable_for_marketplace'],
  [failures.CorporateDisableWithAccountFailure, 'corporate_disable_with_account'],
  [failures.CorporateInsufficientBalanceFailure, 'corporate_insufficient_balance'],
  [failures.ZuviOutOfCoverageCourierFailure, 'out_of_coverage'],
  [failures.ZuviBlockFailure, 'blocked'],
])

export const refusalOf = (failure: failures.Failures): CourierRefusal => refusals.get(failure.constructor) ?? 'unknown'

type CompanyRefusal = Extract<CourierRefusal, `corporate_${string}`>

export const isOfCompany = (refusal: CourierRefusal): refusal is CompanyRefusal => refusal.startsWith('corporate_')
