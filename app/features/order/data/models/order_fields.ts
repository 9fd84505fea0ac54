import { model } from '@/app/core/model/model'
import {
  fromDynamicToDouble,
  fromDynamicToString,
  fromUnix,
  getDateTime,
  listOf,
  number,
  optional,
  text,
  withDefault,
} from '@/app/core/model/readers'
import { getStatusFromString } from '../../enums/enum_order_status'
import { getEnumOrderTypeFromString } from '../../enums/enum_order_type'
import { AdditionalInfo } from './additional_info'
import { Delivery } from './delivery'
import { OrderDetails } from './order_details'

/** A change of an order's status: who made it, and when. */
export class StatusDates extends model({
  userId: ['user_id', fromDynamicToString],
  timestamp: ['timestamp', fromUnix],
  timestamps: ['timestamps', fromUnix],
}) {}

/** When the order came to each status. */
export class Timetable extends model({
  rejected: ['rejected', optional(StatusDates)],
  cancelled: ['cancelled', optional(StatusDates)],
  returned: ['returned', optional(StatusDates)],
  dispatched: ['dispatched', optional(StatusDates)],
  delivered: ['delivered', optional(StatusDates)],
  accepted: ['accepted', optional(StatusDates)],
  notified: ['notified', optional(StatusDates)],
  cancelledByMerchant: ['cancelled_by_merchant', optional(StatusDates)],
  cancelledByCustomer: ['cancelled_by_customer', optional(StatusDates)],
  created: ['new', optional(StatusDates)],
  notifiedByMerchant: ['notified_by_merchant', optional(StatusDates)],
  assigned: ['assigned', optional(StatusDates)],
  pickUpArrived: ['pickup_arrived', optional(StatusDates)],
}) {}

/** A payment that came due after the order was placed, such as for what the shop has changed. */
export class PendingPayment extends model({
  id: ['_id', withDefault(text, '')],
  amount: ['amount', fromDynamicToDouble],
  status: ['status', optional(text)],
  generatedBy: ['generated_by', optional(text)],
}) {}

/** What orders of every kind hold. */
export const orderFields = {
  id: ['_id', withDefault(text, '')],
  deliveries: ['deliveries', withDefault(listOf(Delivery), [])],
  pendingPayments: ['pending_payments', withDefault(listOf(PendingPayment), [])],
  phone: ['phone', withDefault(text, '')],
  orderStatus: ['order_status', getStatusFromString],
  tax: ['tax', withDefault(number, 0)],
  subtotal: ['subtotal', withDefault(number, 0)],
  amount: ['amount', withDefault(number, 0)],
  paymentMode: ['payment_mode', withDefault(text, '')],
  type: ['type', getEnumOrderTypeFromString],
  fleetId: ['fleet_id', withDefault(text, '')],
  fromAddress: ['from_address', withDefault(text, '')],
  fromLatitude: ['from_latitude', withDefault(number, 0)],
  fromLongitude: ['from_longitude', withDefault(number, 0)],
  createdAt: ['created_at', getDateTime],
  updatedAt: ['updated_at', getDateTime],
  timetable: ['timetable', optional(Timetable)],
  /** The text "null" when it is missing, like `orderId`. */
  externalOrderId: ['external_order_id', fromDynamicToString],
  additionalInfo: ['additional_info', optional(AdditionalInfo)],
  /** The number that customers read. */
  orderId: ['order_id', fromDynamicToString],
  orderDetails: ['order_details', optional(OrderDetails)],
} as const
