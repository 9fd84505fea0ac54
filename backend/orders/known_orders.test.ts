/*
 * Sends the sample orders through JSON into the app's own model, then checks that the money adds
 * up.
 */
import { expect, test } from 'vitest'
import { getOrderFromJson } from '@/app/features/order/data/models/order_model'
import { ana, findCustomer } from '../features/auth.ts'
import { findWorld } from '../world.ts'
import { sum, toCents } from './bill.ts'
import { pastOrders, runningOrders } from './known_orders.ts'

test('the app can read what the known customers have ordered, down to its total', () => {
  const customerOf = (phone: string) => findCustomer(findWorld('stand-in=test'), phone)!
  const orders = [...pastOrders(customerOf), ...runningOrders(customerOf(ana))]
  expect(new Set(orders.map(({ type }) => type))).toEqual(new Set(['merchant', 'yappy', 'pre-order', 'courier']))
  for (const order of orders) {
    // Cancelled orders must be readable too; only their sums are skipped.
    const read = getOrderFromJson(JSON.parse(JSON.stringify(order)))!
    if (order.order_status.startsWith('cancelled')) continue
    expect(read.calculatedTotal).toBe(order.amount)
    const { payment_deduction: paid, debt = 0 } = order.additional_info
    const isCharged = order.order_details.payments.initial_payment.payment_status !== 'voided'
    // A voided payment charged nothing, and without a deduction the company paid the whole amount.
    const charged = isCharged ? sum(Object.values(paid ?? { company: order.amount }).map(toCents)) : 0
    // An order of 12.00 raised by an owed 1.50 has 12.00 charged and 1.50 debt, together 13.50.
    expect(charged + toCents(debt), order.order_id).toBe(toCents(order.amount))
  }
})
