import { EnumOrderStatus } from './enum_order_status'
import { EnumOrderType } from './enum_order_type'

/** The views that an order of a merchant's goods goes through. */
export enum OrderStatus {
  created = 'created',
  preparing = 'preparing',
  onTheWay = 'onTheWay',
  pickup = 'pickup',
  completed = 'completed',
  cancelled = 'cancelled',
  pendingPayment = 'pendingPayment',
}

/** Those of a courier's errand. */
export enum OrderStatusCourier {
  created = 'created',
  preparing = 'preparing',
  assigned = 'assigned',
  pickupArrived = 'pickupArrived',
  onTheWay = 'onTheWay',
  completed = 'completed',
  cancelled = 'cancelled',
}

const cancelled = [OrderStatus.cancelled, OrderStatusCourier.cancelled] as const
const preparing = [OrderStatus.preparing, OrderStatusCourier.preparing] as const

const views: Readonly<Record<EnumOrderStatus, readonly [OrderStatus, OrderStatusCourier]>> = {
  [EnumOrderStatus.pending]: [OrderStatus.created, OrderStatusCourier.created],
  [EnumOrderStatus.pendingPayment]: [OrderStatus.pendingPayment, OrderStatusCourier.created],
  [EnumOrderStatus.accepted]: preparing,
  [EnumOrderStatus.scheduled]: preparing,
  [EnumOrderStatus.rescheduled]: preparing,
  [EnumOrderStatus.notified]: [OrderStatus.preparing, OrderStatusCourier.created],
  [EnumOrderStatus.notifiedByMerchant]: [OrderStatus.preparing, OrderStatusCourier.created],
  [EnumOrderStatus.assigned]: [OrderStatus.preparing, OrderStatusCourier.assigned],
  [EnumOrderStatus.pickupArrived]: [OrderStatus.pickup, OrderStatusCourier.pickupArrived],
  [EnumOrderStatus.dispatched]: [OrderStatus.onTheWay, OrderStatusCourier.onTheWay],
  [EnumOrderStatus.cancelled]: cancelled,
  [EnumOrderStatus.cancelledByMerchant]: cancelled,
  [EnumOrderStatus.cancelledByCustomer]: cancelled,
  [EnumOrderStatus.rejected]: cancelled,
  [EnumOrderStatus.returned]: cancelled,
  [EnumOrderStatus.delivered]: [OrderStatus.completed, OrderStatusCourier.completed],
}

export const marketOrderStatusOf = (status: EnumOrderStatus): OrderStatus => views[status][0]
export const courierOrderStatusOf = (status: EnumOrderStatus): OrderStatusCourier => views[status][1]

/** Which view shows an order. */
export function utilGetSpecificOrderStatus(
  type: EnumOrderType,
  status: EnumOrderStatus,
): OrderStatus | OrderStatusCourier {
  return type === EnumOrderType.courier ? courierOrderStatusOf(status) : marketOrderStatusOf(status)
}

const beforeMaps: readonly string[] = [OrderStatus.created, OrderStatus.preparing, OrderStatus.pendingPayment]

/** Whether a courier is there to be followed, or was. */
export const hasMap = (status: OrderStatus | OrderStatusCourier): boolean => !beforeMaps.includes(status)
