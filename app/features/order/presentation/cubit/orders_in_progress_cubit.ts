import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { preferences } from '@/app/core/preferences/preferences'
import { shareRunning } from '@/app/utils/calls/share_running'
import { GrowingPauses } from '@/app/utils/time/growing_pauses'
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
    private readonly pauses: GrowingPauses,
  ) {
    super([])
    updates.follow(
      (order) => this.handleOrderChange(order),
      () => void (this.state.length > 0 && this.getOrders()),
    )
  }

  protected override emit(orders: readonly OrderModel[]): void {
    super.emit(orders)
    void preferences.set({ ordersUnderWay: orders.length })
  }

  getOrders(): Promise<void> {
    this.pauses.restart()
    return this.#askForOrders()
  }

  /** Without an answer there may be some all the same, so it asks again. */
  readonly #askForOrders = shareRunning(async (): Promise<void> => {
    while (preferences.isLogged) {
      const { value: orders } = await newerThanState(this, () => this.repository.getOrdersInProgress())
      if (orders) return this.emit(orders)
      await this.pauses.next()
    }
  })

  /** Puts an order in its place, or a new one before all others. */
  handleOrderChange(order: OrderModel): void {
    const isListed = this.state.some(({ id }) => id === order.id)
    const isOver = isOrderInACompletedState(order.orderStatus)
    const listed = this.state.map((other) => (other.id === order.id ? order : other))
    // Also tells, where nothing changes, that what is on its way may be older than these news.
    this.emit(isListed || isOver ? listed : [order, ...listed])
    if (isListed && isOver) void this.getOrders()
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
  (get) => new OrdersInProgressCubit(get(IOrdersRepository), get(OrderUpdates), new GrowingPauses(get(InternetCubit))),
)
