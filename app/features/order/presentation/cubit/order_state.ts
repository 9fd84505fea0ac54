import type { OrderModel } from '../../data/models/order_model'

export class OrderStateInitial {}
export class OrderStateLoading {}
export class OrderStateError {}
export class OrderStateLoaded {
  constructor(readonly order: OrderModel) {}
}

export type OrderState = OrderStateInitial | OrderStateLoading | OrderStateError | OrderStateLoaded
