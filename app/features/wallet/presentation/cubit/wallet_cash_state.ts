import type { CashResponse } from '../../data/models/cash_response'

export class WalletCashStateInitial {}
export class WalletCashStateLoading {}
export class WalletCashStateError {}
export class WalletCashStateLoaded {
  constructor(readonly cash: CashResponse) {}
}

export type WalletCashState =
  | WalletCashStateInitial
  | WalletCashStateLoading
  | WalletCashStateError
  | WalletCashStateLoaded

/** Guests have nothing; of customers it may not be known. */
export function cashAmountOf(state: WalletCashState): number | undefined {
  if (state instanceof WalletCashStateLoaded) return state.cash.amount ?? 0
  return state instanceof WalletCashStateInitial ? 0 : undefined
}
