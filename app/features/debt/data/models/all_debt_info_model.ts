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

  /** What is owed for an order, if it is listed. */
  debtOf(orderId: string): number | undefined {
    return this.ordersWithDebt.find(({ id }) => id === orderId)?.additionalInfo?.debt
  }

  /** What was paid of it, by what is owed now. More may have come up meanwhile. */
  paidBy(now: AllDebtInfoModel): number {
    const arisen = now.ordersWithDebt.map(({ id }) => Math.max(0, (now.debtOf(id) ?? 0) - (this.debtOf(id) ?? 0)))
    return sumOf([this.totalDebt, ...arisen, -now.totalDebt])
  }

  /** Whether a single payment settles it all. */
  get hasSingleDebt(): boolean {
    if (this.debtIndia > 0) return this.debtPanama <= 0
    return this.debtPanama > 0 && this.ordersWithDebt.length === 1
  }
}
