import { injector } from '@/app/core/DI/service_locator'
import type { OrderModel } from '../../data/models/order_model'
import { customerHasNotificationsPermissionsGranted } from '../../utils/customer_has_notifications_permissions_granted'
import { OrdersNotificationStrategyCubit } from './orders_notification_strategy_cubit'
import { OrdersSocketStrategyCubit } from './orders_socket_strategy_cubit'
import type { OrdersStrategy } from './orders_strategy'

const silenceMs = 30_000

/** Keeps holders of orders up to date. */
export class OrderUpdates {
  readonly #followers = new Set<{ onOrder: (order: OrderModel) => void; refresh: () => unknown }>()

  constructor(
    private readonly socket: OrdersSocketStrategyCubit,
    private readonly push: OrdersNotificationStrategyCubit,
  ) {}

  /**
   * Gives each order of which there are news, once, though they may come by both ways. After 30 s without any, or when
   * some have been missed, it asks for a refresh. Ends when the returned function is called.
   */
  follow(onOrder: (order: OrderModel) => void, refresh: () => unknown): () => void {
    let timer = setInterval(refresh, silenceMs)
    const hear = async (order: OrderModel | undefined, way: OrdersStrategy) => {
      clearInterval(timer)
      timer = setInterval(refresh, silenceMs)
      const countingWay = (await customerHasNotificationsPermissionsGranted()) ? this.push : this.socket
      if (order && way === countingWay) onOrder(order)
    }
    const stops = [this.socket, this.push].map((way) => way.listen((order) => void hear(order, way)))
    const follower = { onOrder, refresh }
    this.#followers.add(follower)
    return () => {
      clearInterval(timer)
      this.#followers.delete(follower)
      for (const stop of stops) stop()
    }
  }

  /** Has what one holder has learnt of an order show wherever else the order does. */
  tell(order: OrderModel): void {
    for (const { onOrder } of this.#followers) onOrder(order)
  }

  /** News have been missed. */
  catchUp(): void {
    for (const { refresh } of this.#followers) refresh()
  }
}

injector.registerLazySingleton(
  OrderUpdates,
  (get) => new OrderUpdates(get(OrdersSocketStrategyCubit), get(OrdersNotificationStrategyCubit)),
)
