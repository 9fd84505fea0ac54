import type { OrderModel } from '../data/models/order_model'

/** The number that customers read. A missing one travels as "null". */
export const numberOfOrder = ({ orderId }: Pick<OrderModel, 'orderId'>): string | undefined =>
  orderId === 'null' ? undefined : orderId
