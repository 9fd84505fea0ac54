import { record } from '@/app/core/model/value'

interface Filters {
  /** The id of a business type, an empty text for orders of every kind, or nothing for errands alone. */
  serviceType?: string
  /** 1 for what a company pays, 0 for the rest, -1 for both. */
  isCorporate: number
  /** Only what still has to be paid. */
  orderWithDebt: boolean
}

/** Which orders of the past a customer asks for. */
export class OrderHistoryFilter extends record<Filters>() {
  static readonly none = new OrderHistoryFilter({ serviceType: '', isCorporate: -1, orderWithDebt: false })

  get numberOfFiltersApplied(): number {
    return [this.serviceType !== '', this.isCorporate !== -1, this.orderWithDebt].filter(Boolean).length
  }
}
