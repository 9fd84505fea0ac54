import { record } from '@/app/core/model/value'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import { sumOf } from '@/app/utils/text/money'

interface Debts {
  /** What is owed for orders of the older generation of the backend. */
  debtIndia: number
  /** What is owed for orders of the newer one. */
  debtPanama: number
  ordersWithDebt: readonly OrderModel[]
}

/** What the customer owes. */
export class AllDebtInfoModel extends record<Debts>() {
  get totalDebt(): number {
    return sumOf([this.debtIndia, this.debtPanama])
  }

  /** Whether a single payment settles it all. */
  get hasSingleDebt(): boolean {
    if (this.debtIndia > 0) return this.debtPanama <= 0
    return this.debtPanama > 0 && this.ordersWithDebt.length === 1
  }
}
