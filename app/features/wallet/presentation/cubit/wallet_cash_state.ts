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

/** The balance with two decimals; until it is known there is none. */
export function cashAmountOf(state: WalletCashState): string {
  return (state instanceof WalletCashStateLoaded ? (state.cash.amount ?? 0) : 0).toFixed(2)
}
