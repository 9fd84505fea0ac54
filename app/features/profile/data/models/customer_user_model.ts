import { model } from '@/app/core/model/model'
import { boolean, dateTime, integer, listOf, memberOf, optional, text, withDefault } from '@/app/core/model/readers'
import { MetadataApiVersion } from '@/app/utils/calls/util_api_version'

export class BankAccounts extends model({
  id: ['_id', text],
  accountType: ['account_type', optional(text)],
  accountName: ['account_name', optional(text)],
  accountNumber: ['account_number', optional(text)],
}) {}

/** The first account is the one of the customer's Yappy wallet. */
export class UserBillingInformation extends model({
  bankAccounts: ['bank_accounts', optional(listOf(BankAccounts))],
}) {}

export class CustomerMembershipModel extends model({
  active: ['active', withDefault(boolean, false)],
  /** When it expires, as an ISO 8601 text. */
  date: ['date', optional(text)],
  membershipNumber: ['membership_number', optional(text)],
  /** "completed" once the membership is linked. */
  onboardingStatus: ['onboarding_status', optional(text)],
}) {}

export class UserMemberships extends model({
  pricesmart: ['pricesmart', optional(CustomerMembershipModel)],
  /** The handles of the providers that this customer need not be a member of. */
  exceptions: ['exceptions', optional(listOf(text))],
}) {}

export class PricesmartRetryModel extends model({ isRetry: ['is_retry', optional(boolean)] }) {}

export class MembershipsRetry extends model({ pricesmart: ['pricesmart', optional(PricesmartRetryModel)] }) {}

export enum EnumPurchaseStatus {
  started = 'started',
  completed = 'completed',
}

/** A step in the purchase of a membership. */
export class SettingsPurchaseLogMemberships extends model({
  id: ['id', text],
  transactionId: ['transaction_id', optional(text)],
  createdAt: ['created_at', optional(dateTime)],
  provider: ['provider', optional(text)],
  status: ['status', optional(memberOf(EnumPurchaseStatus))],
}) {}

/** A status of 0 means that the corporate account is switched off; the other two tell what it may be charged for. */
export class CorporateDetails extends model({
  status: ['status', optional(integer)],
  menusEnable: ['menus_enable', optional(integer)],
  trovaskEnable: ['trovask_enable', optional(integer)],
}) {}

export class CorporateInfo extends model({
  corporateId: ['corporate_id', optional(integer)],
  /** Only the first has a meaning. */
  userDetails: ['user_details', optional(listOf(CorporateDetails))],
}) {}

export class CustomerUserSettings extends model({
  metadata: ['metadata', optional(MetadataApiVersion)],
  isCorporate: ['is_corporate', optional(boolean)],
  /** The passphrase that encrypts the customer's cards for the vault. */
  accessToken: ['access_token', optional(text), 'secret'],
  memberships: ['memberships', optional(UserMemberships)],
  membershipsRetry: ['memberships_retry', optional(MembershipsRetry)],
  purchaseLog: ['memberships_purchase_log', withDefault(listOf(SettingsPurchaseLogMemberships), [])],
  corporateInfo: ['corporate_info', optional(CorporateInfo)],
}) {}

/** The customer who is signed in. */
export class CustomerUserModel extends model({
  id: ['_id', text],
  firstName: ['first_name', withDefault(text, '')],
  lastName: ['last_name', withDefault(text, '')],
  phone: ['phone', text],
  email: ['email', optional(text)],
  settings: ['settings', optional(CustomerUserSettings)],
  billing: ['billing_information', optional(UserBillingInformation)],
}) {}
