import { owingPhone, type Customer } from '../features/auth.ts'
import { perWorld, type World } from '../world.ts'
import { sum, toCents } from './bill.ts'
import { ordersOf } from './orders.ts'

/** What customers still owe the partner who delivered before, in cents by their phones. */
export const olderDebts = perWorld(() => new Map([[owingPhone, 640]]))

/** What is owed for orders, in cents. */
export const debtOf = (world: World, customer: Customer) =>
  sum(
    ordersOf(world, customer)
      .flatMap(({ pending_payments }) => pending_payments)
      .filter(({ status }) => status === 'pending')
      .map(({ amount }) => toCents(amount)),
  )
