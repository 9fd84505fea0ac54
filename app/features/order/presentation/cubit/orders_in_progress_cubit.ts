import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { shareRunning } from '@/app/utils/calls/share_running'
import type { OrderModel } from '../../data/models/order_model'
import { IOrdersRepository } from '../../data/repositories/orders_repository'
import { isOrderInACompletedState } from '../../enums/enum_order_status'
import { newerThanState } from '../../utils/newer_than_state'
import { OrderUpdates } from './order_updates'

/** The orders of the customer that are under way. */
export class OrdersInProgressCubit extends Cubit<readonly OrderModel[]> {
  constructor(
    private readonly repository: IOrdersRepository,
    updates: OrderUpdates,
  ) {
    super([])
    updates.follow(
      (order) => this.handleOrderChange(order),
      () => void (this.state.length > 0 && this.getOrders()),
    )
  }

  readonly getOrders = shareRunning(async (): Promise<void> => {
    const orders = await newerThanState(this, async () =>
      preferences.isLogged ? this.repository.getOrdersInProgress() : { value: undefined },
    )
    if (orders) this.emit(orders)
  })

  /** Puts an order in its place, or a new one before all others. */
  handleOrderChange(order: OrderModel): void {
    const isKnown = this.state.some(({ id }) => id === order.id)
    this.emit(isKnown ? this.state.map((other) => (other.id === order.id ? order : other)) : [order, ...this.state])
    if (isOrderInACompletedState(order.orderStatus)) void this.getOrders()
  }

  /** Its customer has not paid for it. */
  removeCanceledYappyOrder(orderId: string): void {
    this.emit(this.state.filter(({ id }) => id !== orderId))
  }

  override forgetCustomer(): void {
    this.emit([])
  }
}

injector.registerLazySingleton(
  OrdersInProgressCubit,
  (get) => new OrdersInProgressCubit(get(IOrdersRepository), get(OrderUpdates)),
)
