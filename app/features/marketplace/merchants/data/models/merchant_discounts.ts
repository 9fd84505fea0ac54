import { model } from '@/app/core/model/model'
import { anything, boolean, dateTime, integer, listOf, optional, text, withDefault } from '@/app/core/model/readers'
import { WeeklySchedule } from './settings_model'

export class MerchantDiscountDateRanges extends model({
  startDate: ['start_date', optional(dateTime)],
  endDate: ['end_date', optional(dateTime)],
}) {}

export class MerchantDiscountsSchedule extends model({
  weeklySchedule: ['weekly_schedule', withDefault(listOf(WeeklySchedule), [])],
  dateRanges: ['date_ranges', withDefault(listOf(MerchantDiscountDateRanges), [])],
}) {
  /** The first range that holds this moment. */
  get currentRange(): MerchantDiscountDateRanges | undefined {
    const now = new Date()
    return this.dateRanges.find(({ startDate, endDate }) => startDate && endDate && startDate < now && now < endDate)
  }
}

export class MerchantDiscountsSettings extends model({ termsHtml: ['terms_html', withDefault(text, '')] }) {}

/** A promotion of a merchant. */
export class MerchantDiscounts extends model({
  id: ['_id', withDefault(text, '')],
  offerText: ['offer_text', withDefault(text, '')],
  shortOfferText: ['short_offer_text', withDefault(text, '')],
  termsAndConditions: ['terms_and_conditions', withDefault(text, '')],
  enabled: ['enabled', withDefault(boolean, true)],
  schedule: ['schedule', optional(MerchantDiscountsSchedule)],
  settings: ['settings', optional(MerchantDiscountsSettings)],
  /** How many orders may use it, and how many have. */
  globalLimit: ['global_limit', optional(integer)],
  globalLimitCount: ['global_limit_count', optional(integer)],
  name: ['name', anything],
  description: ['description', anything],
  owner: ['owner', anything],
  serviceChannel: ['service_channel', anything],
  accountType: ['account_type', anything],
  applyOnFirstOrder: ['apply_on_first_order', anything],
  applyTo: ['apply_to', anything],
  discountType: ['discount_type', anything],
  amount: ['amount', anything],
  createdAt: ['created_at', anything],
  updatedAt: ['updated_at', anything],
  deleted: ['_deleted', anything],
  v: ['__v', anything],
}) {
  /** Whether an order placed now gets it. */
  get isValid(): boolean {
    const { enabled, schedule, globalLimit, globalLimitCount } = this
    if (!enabled || !schedule?.currentRange) return false
    return globalLimit === undefined || globalLimitCount === undefined || globalLimitCount < globalLimit
  }
}
