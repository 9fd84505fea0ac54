import * as failures from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'

/** Whether customers can have their company pay what they order from a shop. The newer backend knows no companies. */
export function canCompanyPayOrder(apisVersion: EnumApisVersion): boolean {
  return preferences.isCorporate && preferences.isMarketCorporate && apisVersion === EnumApisVersion.v2
}

/** Whether they have chosen so. */
export function isOrderPaidByCompany(apisVersion: EnumApisVersion): boolean {
  return preferences.marketSelectCorporate && canCompanyPayOrder(apisVersion)
}

/** The same of errands. */
export const canCompanyPayErrand = (): boolean => preferences.isCorporate && preferences.isCourierCorporate
export const isErrandPaidByCompany = (): boolean => preferences.selectCorporate && canCompanyPayErrand()

/** Why the company no longer pays what the customer has chosen it for, if so. */
export function companyLoss(choice: CompanyChoice): CompanyProblem | undefined {
  if (!preferences[choice]) return undefined
  if (!preferences.isCorporate) return 'corporate_disable_with_account'
  if (choice === 'selectCorporate') return preferences.isCourierCorporate ? undefined : 'corporate_disable_for_courier'
  return preferences.isMarketCorporate ? undefined : 'corporate_disable_for_marketplace'
}

/** Where the phone keeps that the company is to pay: errands, or orders from shops. */
export type CompanyChoice = 'selectCorporate' | 'marketSelectCorporate'

/** Why a company doesn't pay. Each has a text, and a code for the support. */
export type CompanyProblem =
  | 'corporate_disable_for_marketplace'
  | 'corporate_disable_with_account'
  | 'corporate_disable_for_courier'
  | 'corporate_insufficient_balance'

export const companyProblems: ReadonlyMap<unknown, CompanyProblem> = new Map([
  [failures.CorporateDisableForMarketplaceFailure, 'corporate_disable_for_marketplace'],
  [failures.CorporateDisableWithAccountFailure, 'corporate_disable_with_account'],
  [failures.CorporateDisableForCourierFailure, 'corporate_disable_for_courier'],
  [failures.CorporateInsufficientBalanceFailure, 'corporate_insufficient_balance'],
])
