import { model } from '@/app/core/model/model'
import { fromDynamicToBool, integer, listOf, number, optional, text, withDefault } from '@/app/core/model/readers'
import { MetadataApiVersion } from '@/app/utils/calls/util_api_version'

/** Opening hours that hold on some days of the week. */
export class WeeklySchedule extends model({
  days: ['days', optional(listOf(text))],
  startTime: ['start_time', optional(text)],
  endTime: ['end_time', optional(text)],
  /** The same times in minutes after midnight. */
  startTimeM: ['start_time_m', optional(integer)],
  endTimeM: ['end_time_m', optional(integer)],
}) {}

export class Timings extends model({ weeklySchedule: ['weekly_schedule', optional(listOf(WeeklySchedule))] }) {}

export class SettingsModel extends model({
  timings: ['timings', optional(Timings)],
  minDeliveryTime: ['min_delivery_time', optional(integer)],
  maxDeliveryTime: ['max_delivery_time', optional(integer)],
  deliveryMinimumOrderAmount: ['delivery_minimum_order_amount', optional(number)],
  driverOrderAdjustment: ['driver_order_adjustment', fromDynamicToBool],
  /** The codes of those that the merchant accepts, such as "yappy". */
  paymentMethods: ['payment_methods', withDefault(listOf(text), [])],
  callingNumber: ['calling_number', optional(text)],
  metadata: ['metadata', optional(MetadataApiVersion)],
}) {}
