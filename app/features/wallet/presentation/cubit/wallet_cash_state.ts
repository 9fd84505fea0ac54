import { record } from '@/app/core/model/value'
import type { CashResponse } from '../../data/models/cash_response'

interface Fields {
  isGuest: boolean
  /** As last loaded. */
  cash?: CashResponse
}

export class WalletCashState extends record<Fields>() {
  /** Guests have nothing; of customers it may not be known. */
  get amount(): number | undefined {
    return this.isGuest ? 0 : this.cash && (this.cash.amount ?? 0)
  }
}
