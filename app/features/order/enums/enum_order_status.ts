import { text } from '@/app/core/model/readers'

/** Where an order stands. The values are the backend's names. */
export enum EnumOrderStatus {
  pending = 'new',
  pendingPayment = 'pending',
  accepted = 'accepted',
  scheduled = 'scheduled',
  rescheduled = 'rescheduled',
  notified = 'notified',
  notifiedByMerchant = 'notified_by_merchant',
  assigned = 'assigned',
  pickupArrived = 'pickup_arrived',
  dispatched = 'dispatched',
  cancelled = 'cancelled',
  cancelledByMerchant = 'cancelled_by_merchant',
  cancelledByCustomer = 'cancelled_by_customer',
  rejected = 'rejected',
  returned = 'returned',
  delivered = 'delivered',
}

/** A returned order counts as cancelled, one of a status that the app doesn't know as accepted. */
export function getStatusFromString(json: unknown): EnumOrderStatus {
  const status = Object.values(EnumOrderStatus).find((value) => value === text(json))
  return status === EnumOrderStatus.returned ? EnumOrderStatus.cancelled : (status ?? EnumOrderStatus.accepted)
}

/** Those after which nothing more happens to an order. */
export const finalStatuses: readonly EnumOrderStatus[] = [
  EnumOrderStatus.delivered,
  EnumOrderStatus.returned,
  EnumOrderStatus.cancelled,
  EnumOrderStatus.rejected,
  EnumOrderStatus.cancelledByMerchant,
  EnumOrderStatus.cancelledByCustomer,
]

export const isOrderInACompletedState = (status: EnumOrderStatus): boolean => finalStatuses.includes(status)

/** Whether it ended without a delivery. */
export const isOrderCancelled = (status: EnumOrderStatus): boolean =>
  isOrderInACompletedState(status) && status !== EnumOrderStatus.delivered
