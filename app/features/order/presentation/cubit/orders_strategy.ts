import { Cubit } from '@/app/core/cubit/cubit'
import type { OrderModel } from '../../data/models/order_model'

/** One of the two ways by which news of orders come. The state is the order that came last. */
export abstract class OrdersStrategy extends Cubit<OrderModel | undefined> {
  constructor() {
    super(undefined)
  }

  override forgetCustomer(): void {
    this.emit(undefined)
  }
}
