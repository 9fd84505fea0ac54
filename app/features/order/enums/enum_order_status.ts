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
