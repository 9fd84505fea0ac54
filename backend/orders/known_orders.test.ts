import { expect, test } from 'vitest'
import { ana, findCustomer } from '../features/auth.ts'
import { findWorld } from '../world.ts'
import { pastOrders, runningOrders } from './known_orders.ts'

test('the known customer has orders that can be read', () => {
  const customer = findCustomer(findWorld('stand-in=test'), ana)!
  expect([...pastOrders(customer), ...runningOrders(customer)].length).toBeGreaterThan(20)
})
