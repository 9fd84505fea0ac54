import { injector } from '@/app/core/DI/service_locator'
import { model } from '@/app/core/model/model'
import { optional, text, withDefault } from '@/app/core/model/readers'
import { utilShowCustomNotification } from '@/app/shared/presentation/widgets/notices/util_show_custom_notification'
import { customerHasNotificationsPermissionsGranted } from '@/app/utils/phone/customer_has_notifications_permissions_granted'
import { getOrderFromJson, type OrderModel } from '../../data/models/order_model'
import { IOrdersRepository } from '../../data/repositories/orders_repository'
import { EnumOrderStatus } from '../../enums/enum_order_status'
import { OrdersStrategy } from './orders_strategy'

class Notice extends model({
  title: ['title', optional(text)],
  body: ['body', withDefault(text, '')],
}) {}

class OrderNews extends model({
  order: ['order', getOrderFromJson],
  notification: ['notification', optional(Notice)],
}) {}

class SocketMessage extends model({ message: ['message', OrderNews] }) {}

/** News of orders that the live connection brings. */
export class OrdersSocketStrategyCubit extends OrdersStrategy {
  constructor(
    private readonly repository: IOrdersRepository,
    private readonly onFirstDelivery: (order: OrderModel) => void = () => {},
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
    const { value: isKnown = false } = await this.repository.isOrderPreviuslyDelivered(externalOrderId)
    if (orderStatus !== EnumOrderStatus.delivered || isKnown) return isKnown

    const deliveredAt = timetable?.delivered?.timestamp
    if (deliveredAt) void this.repository.insertDeliveredOrder(externalOrderId, deliveredAt)
    if (!orderDetails?.hasOrderAdjustment) this.onFirstDelivery(order)
    return false
  }
}

injector.registerLazySingleton(
  OrdersSocketStrategyCubit,
  (get) => new OrdersSocketStrategyCubit(get(IOrdersRepository)),
)
