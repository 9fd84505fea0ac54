import type { Card } from '../data/cards.ts'
import { owingPhone, type Customer } from '../features/auth.ts'
import { perWorld, type World } from '../world.ts'
import { sum, toCents } from './bill.ts'
import { createSettlement, type Order } from './order.ts'
import { ordersOf } from './orders.ts'

/** What customers still owe the partner who delivered before, in cents by their phones. */
export const olderDebts = perWorld(() => new Map([[owingPhone, 650]]))

/** The orders for which a customer still owes something. */
export const owedOrders = (world: World, customer: Customer) =>
  ordersOf(world, customer).filter(({ pending_payments }) =>
    pending_payments.some(({ status }) => status === 'pending'),
  )

/** What is owed for them, in cents. */
export const debtOf = (world: World, customer: Customer) =>
  sum(owedOrders(world, customer).map(({ additional_info: { debt = 0 } }) => toCents(debt)))

export function settleDebt(order: Order, card: Card) {
  const owed = order.pending_payments.filter(({ status }) => status === 'pending')
  for (const payment of owed) payment.status = 'settled'
  order.order_details.payments.pending_payments_settled = owed.map(({ _id, amount }) =>
    createSettlement(_id, amount, 'captured', card),
  )
  order.additional_info.debt = 0
}
