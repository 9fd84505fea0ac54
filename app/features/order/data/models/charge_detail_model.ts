import { model } from '@/app/core/model/model'
import {
  boolean,
  fromDynamicToDouble,
  fromStringOrArrayToArrayOfString,
  integer,
  optional,
  readableOf,
  text,
  withDefault,
} from '@/app/core/model/readers'

/** Stands for a limit that the backend did not give: no list of charges is ever as long. */
const unlimited = 999_999

/** How a cost line or one of its charges is shown. */
export class MetaForCharge extends model({
  /** "secondary" marks a line of less weight. */
  categoryType: ['category_type', optional(text)],
  minChargesLength: ['min_charges_length', withDefault(integer, unlimited)],
  showSubChargesMinLength: ['show_sub_charges_min_length', withDefault(integer, unlimited)],
  order: ['order', withDefault(integer, unlimited)],
  showIfZero: ['show_if_zero', withDefault(boolean, false)],
  showIfZeroIfOriginalAmount: ['show_if_zero_if_original_amount', withDefault(boolean, false)],
  visible: ['visible', withDefault(boolean, true)],
  isDiscount: ['is_discount', withDefault(boolean, false)],
  showSubCharges: ['show_sub_charges', withDefault(boolean, false)],
}) {}

/** A part of a cost line. */
export class ChargeModel extends model({
  title: ['title', optional(text)],
  value: ['value', fromDynamicToDouble],
  meta: ['meta', optional(MetaForCharge)],
}) {}

/** The charges that customers see. */
export function fromDynamicToListOfChargeModel(json: unknown): readonly ChargeModel[] {
  return readableOf(ChargeModel)(Array.isArray(json) ? json : []).filter(
    ({ value, meta }) => (value || meta?.showIfZero) && meta?.visible !== false,
  )
}

/** A line of what an order costs, as the third generation of the backend tells it. */
export class ChargeDetailModel extends model({
  title: ['title', optional(text)],
  /** "total" names the line of the total. */
  key: ['key', optional(text)],
  total: ['total', fromDynamicToDouble],
  /** Who may see it. */
  canAccess: ['can_access', fromStringOrArrayToArrayOfString],
  order: ['order', withDefault(integer, unlimited)],
  charges: ['charges', fromDynamicToListOfChargeModel],
  meta: ['meta', optional(MetaForCharge)],
  /** Before discounts. */
  originalAmount: ['original_amount', fromDynamicToDouble],
  discountTotal: ['discount_total', fromDynamicToDouble],
}) {}

/** The cost lines that customers see, in the backend's order. */
export function fromDynamicToListOfChargeDetailModel(json: unknown): readonly ChargeDetailModel[] | undefined {
  if (!Array.isArray(json)) return undefined
  return readableOf(ChargeDetailModel)(json).filter(({ canAccess, total, originalAmount, meta }) => {
    const isForCustomers = canAccess?.some((reader) => reader === 'customer' || reader === '*')
    return isForCustomers && (total || meta?.showIfZero || (originalAmount && meta?.showIfZeroIfOriginalAmount))
  })
}
