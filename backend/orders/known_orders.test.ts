import { expect, test } from 'vitest'
import { getOrderFromJson } from '@/app/features/order/data/models/order_model'
import { ana, findCustomer } from '../features/auth.ts'
import { findWorld } from '../world.ts'
import { pastOrders, runningOrders } from './known_orders.ts'

test('the app can read what the known customers have ordered, down to its total', () => {
  const customerOf = (phone: string) => findCustomer(findWorld('stand-in=test'), phone)!
  const orders = [...pastOrders(customerOf), ...runningOrders(customerOf(ana))]
  expect(new Set(orders.map(({ type }) => type))).toEqual(new Set(['merchant', 'yappy', 'pre-order', 'courier']))
  for (const order of orders) {
    const read = getOrderFromJson(JSON.parse(JSON.stringify(order)))!
    if (!order.order_status.startsWith('cancelled')) expect(read.calculatedTotal).toBe(order['amount'])
  }
})
