/** How far the payment of an order is. The values are the backend's names. */
export enum EnumOrderPaymentStatus {
  canceled = 'canceled',
  processed = 'processed',
  pending = 'pending',
  reversed = 'reversed',
  invalid = 'invalid',
  initialized = 'initialized',
  preAuthorized = 'pre-authorized',
  captured = 'captured',
  voided = 'voided',
  empty = 'empty',
}

/** An order itself tells only whether it was paid; its first payment tells more. */
export function getPaymentStatusFromString(json: unknown): EnumOrderPaymentStatus {
  if (json === 'canceled') return EnumOrderPaymentStatus.canceled
  return json === 'processed' ? EnumOrderPaymentStatus.processed : EnumOrderPaymentStatus.empty
}
