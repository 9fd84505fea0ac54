import type { PushMessage } from '@/app/core/device/push_messages'
import { injector } from '@/app/core/DI/service_locator'
import type { PushedOrder } from '@/app/core/notification_handler/notifications_repository'
import { utilShowCustomNotification } from '@/app/shared/presentation/widgets/notices/util_show_custom_notification'
import { getEnumApisVersionFromJson } from '@/app/utils/calls/util_api_version'
import { IOrdersRepository } from '../../data/repositories/orders_repository'
import { customerHasNotificationsPermissionsGranted } from '../../utils/customer_has_notifications_permissions_granted'
import { OrdersStrategy } from './orders_strategy'

/** News of orders that the backend pushes to the phone while the customer sees the app. */
export class OrdersNotificationStrategyCubit extends OrdersStrategy {
  /** The last message of each order. What was asked for on an earlier one is out of date. */
  readonly #latest = new Map<string, PushMessage>()

  constructor(private readonly repository: IOrdersRepository) {
    super()
  }

  async handleNotification(message: PushMessage, { _id: id, api_version }: PushedOrder): Promise<void> {
    this.#latest.set(id, message)
    const { value: order } = await this.repository.getOrder(id, getEnumApisVersionFromJson(api_version))
    if (!order || this.#latest.get(id) !== message) return
    this.emit(order)
    if (!(await customerHasNotificationsPermissionsGranted())) return
    utilShowCustomNotification(message['message'] ?? '', message['title'] ?? '', { order })
  }
}

injector.registerLazySingleton(
  OrdersNotificationStrategyCubit,
  (get) => new OrdersNotificationStrategyCubit(get(IOrdersRepository)),
)
