import { expect, test, vi } from 'vitest'
import { MemoryDatabase } from '@/app/core/local_database/memory_database'
import { OrdersLocalSource } from './orders_local_source'

test('a delivery is remembered once, for ten minutes', async () => {
  vi.useFakeTimers({ now: 1_700_000_600_000 })
  const database = new MemoryDatabase()
  const source = new OrdersLocalSource(database)
  await source.insertDeliveredOrder('old', new Date(1_700_000_000_000))
  await source.insertDeliveredOrder('late', new Date(1_700_000_000_001))
  expect(await source.isOrderPreviuslyDelivered('old')).toBe(false)
  await source.insertDeliveredOrder('late', new Date(1_700_000_000_001))
  expect(await source.isOrderPreviuslyDelivered('late')).toBe(true)
  expect(await database.execute('SELECT * FROM orders')).toHaveLength(1)
})
