/** How a payment of debts goes. */
export type CancelDebtState =
  | { readonly status: 'initial' | 'failed' }
  /** The answer got lost or speaks of a part, and nothing tells what is owed now. */
  | { readonly status: 'unknown' }
  /** Perhaps only what is owed from before is being paid. */
  | { readonly status: 'loading'; readonly isV2Payment: boolean }
  /** Customers return to what they were doing if nothing more is owed. */
  | { readonly status: 'paid'; readonly amount: number; readonly returnToOrigin: boolean }
  /** Nothing was charged, since another amount is owed by now. */
  | { readonly status: 'changed'; readonly amount: number }
  | { readonly status: 'paid_before'; readonly amount: number }
  | { readonly status: 'paid_in_part'; readonly pendingDebt: number; readonly paidDebt: number }
  /** The card was refused, or has expired. Another may do. */
  | { readonly status: 'card_refused'; readonly title: string; readonly content: string }
