import { injector } from '@/app/core/DI/service_locator'
import { model } from '@/app/core/model/model'
import { optional, readable, text, withDefault } from '@/app/core/model/readers'
import { utilShowCustomNotification } from '@/app/shared/presentation/widgets/notices/util_show_custom_notification'
import { getOrderFromJson, type OrderModel } from '../../data/models/order_model'
import { IOrdersRepository } from '../../data/repositories/orders_repository'
import { EnumOrderStatus } from '../../enums/enum_order_status'
import { customerHasNotificationsPermissionsGranted } from '../../utils/customer_has_notifications_permissions_granted'
import { OrdersStrategy } from './orders_strategy'

class Notice extends model({
  title: ['title', optional(text)],
  body: ['body', withDefault(text, '')],
}) {}

class OrderNews extends model({
  order: ['order', getOrderFromJson],
  notification: ['notification', optional(readable(Notice))],
}) {}

class SocketMessage extends model({ message: ['message', OrderNews] }) {}

/** News of orders that the live connection brings. */
export class OrdersSocketStrategyCubit extends OrdersStrategy {
  /** Told since the app was started. The same news may come twice before the first are noted. */
  readonly #deliveredOrders = new Set<string>()

  constructor(
    private readonly repository: IOrdersRepository,
    private readonly onFirstDelivery: (order: OrderModel) => unknown = () => {},
  ) {
    super()
  }

  async onNotification(data: unknown): Promise<void> {
    const { order, notification } = SocketMessage.fromJson(data).message
    if (order) this.emit(order)

    const isToldBefore = order !== undefined && (await this.#isToldBefore(order))
    if (notification?.title === undefined || isToldBefore) return
    if (await customerHasNotificationsPermissionsGranted()) return
    utilShowCustomNotification(notification.body, notification.title, { order })
  }

  /** Whether this delivery has come before. */
  async #isToldBefore(order: OrderModel): Promise<boolean> {
    const { externalOrderId, orderStatus, timetable, orderDetails } = order
    const { value: isNoted = false } = await this.repository.isOrderPreviuslyDelivered(externalOrderId)
    const isKnown = isNoted || this.#deliveredOrders.has(externalOrderId)
    if (orderStatus !== EnumOrderStatus.delivered || isKnown) return isKnown

    this.#deliveredOrders.add(externalOrderId)
    const deliveredAt = timetable?.delivered?.timestamp
    void this.repository.insertDeliveredOrder(externalOrderId, deliveredAt ?? new Date())
    if (!orderDetails?.hasOrderAdjustment) this.onFirstDelivery(order)
    return false
  }
}

injector.registerLazySingleton(
  OrdersSocketStrategyCubit,
  (get) =>
    new OrdersSocketStrategyCubit(get(IOrdersRepository), async (order) => {
      const { askForRating } = await import('../../utils/ask_for_rating')
      await askForRating(order)
    }),
)
