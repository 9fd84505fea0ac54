import type { Failures } from '@/app/core/error/failures'
import type { MarketOrderModel } from '@/app/features/order/data/models/market_order_model'

export class OrderCreationStateInitial {}
export class OrderCreationStateLoading {}
export class OrderCreationStateLoaded {
  constructor(readonly order: MarketOrderModel) {}
}
export class OrderCreationStateError {
  constructor(readonly failure: Failures) {}
}
export class OrderCreationStateDebtError {
  constructor(
    readonly failure: Failures,
    /** All that the customer owes. */
    readonly amount: number,
    /** What the refusal says of it. */
    readonly message: string,
    readonly isCorporate: boolean,
  ) {}
}

export type OrderCreationState =
  | OrderCreationStateInitial
  | OrderCreationStateLoading
  | OrderCreationStateLoaded
  | OrderCreationStateError
  | OrderCreationStateDebtError
