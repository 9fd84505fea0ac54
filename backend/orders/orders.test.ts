/*
 * Steps orders through their statuses in a world named by the cookie. Named worlds set no timers,
 * so an order changes only when a test moves it. The first test works on a deep copy of a past
 * order, the second spends the customer's balance.
 */
import { expect, test } from 'vitest'
import { ana, findCustomer } from '../features/auth.ts'
import { cashOf } from '../features/wallet.ts'
import { findWorld } from '../world.ts'
import { createKnownOrder } from './known_orders.ts'
import { moveOrder, ordersOf, placeOrder } from './orders.ts'
import { chargeCard } from './payment.ts'

const world = findWorld('stand-in=orders')
const customer = findCustomer(world, ana)!

test('an errand goes on from door to door', () => {
  const past = ordersOf(world, customer).find(({ type, deliveries }) => type === 'courier' && deliveries.length === 3)!
  const order = structuredClone({ ...past, order_status: 'accepted' as const, timetable: {} })
  // moveOrder takes a stop with an empty state for a door still ahead.
  for (const stop of order.deliveries) stop.state = ''
  const seen = Array.from({ length: 5 }, () => {
    moveOrder(world, order)
    return `${order.order_status} ${order.deliveries.filter(({ state }) => state).length}`
  })
  // With two doors open a dispatched order reaches one more; with one open it is delivered.
  expect(seen).toEqual(['assigned 0', 'pickup_arrived 0', 'dispatched 1', 'dispatched 2', 'delivered 3'])
})

test('a cancelled order gives back what the balance has paid', () => {
  const order = createKnownOrder(customer, 'nonna-lia', 'Lasaña de carne', '4815', new Date())
  const { cash } = chargeCard(world, customer, order.order_details.client_payment_method?._id, 1000)
  order.additional_info.payment_deduction = { wallet_deduction: cash / 100 }
  // Of the 1000 cents asked, the balance of 3.25 covers 325.
  expect([cash, cashOf(world, customer).amount]).toEqual([325, 0])
  placeOrder(world, order)
  moveOrder(world, order, 'cancelled_by_customer')
  expect(cashOf(world, customer).amount).toBe(3.25)
})
