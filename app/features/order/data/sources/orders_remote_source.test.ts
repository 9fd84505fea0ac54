import { expect, test, vi } from 'vitest'
import { HttpClient, type HttpResponse } from '@/app/core/http/http_client'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { OrderHistoryFilter } from '../models/order_history_filter'
import { OrdersRemoteSource } from './orders_remote_source'

const json = { _id: 'a', type: 'merchant', order_status: 'new', user: 'u' }

function create(data: unknown) {
  const client = new HttpClient()
  const send = vi.spyOn(client, 'send').mockResolvedValue({ data } as HttpResponse)
  const filter = () => JSON.parse(send.mock.lastCall?.[0].query?.['filter'] ?? '')
  return { source: new OrdersRemoteSource(client), send, filter }
}

test('asks the generation of the backend that an order belongs to', async () => {
  const { source, send } = create(json)
  expect(await source.getOrder('a/b', EnumApisVersion.v3)).toMatchObject({ id: 'a' })
  expect(send.mock.lastCall?.[0].url).toMatch(/\/v3\/api\/orders\/a%2Fb$/)

  send.mockResolvedValue({ data: '' } as HttpResponse)
  expect(await source.getOrder('a', EnumApisVersion.v2)).toBeUndefined()
  expect(send.mock.lastCall?.[0].url).toMatch(/\/v2\/api\/orders\/a$/)
})

test.each([
  [{}, {}],
  [
    { serviceType: undefined, isCorporate: 0 },
    { 'order_details.is_corporate': 0, type: 'courier' },
  ],
  [
    { serviceType: 'shops', orderWithDebt: true },
    {
      'merchant.business_type': 'shops',
      type: ['merchant', 'pre-order'],
      'additional_info.debt': { searchType: 'gt', value: 0 },
    },
  ],
])('asks for the orders of the past that match %j', async (choice, clause) => {
  const { source, filter } = create([{ ...json, order_status: 7 }, json])
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const query = { statuses: ['delivered'], pageIndex: 2, size: 2, filter: OrderHistoryFilter.none.copyWith(choice) }
  expect(await source.getOrders(query)).toMatchObject({ orders: [{ id: 'a' }], isLast: false })
  expect(filter()).toEqual({
    where: [{ _deleted: { searchType: 'not', value: true }, ...clause, order_status: ['delivered'] }],
    page: { pageIndex: 2, size: 2 },
    orderBy: { created_at: 'DESC' },
  })
})

test('asks for what is under way since yesterday, and leaves out only what it cannot read', async () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 1, 0, 10) })
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const unreadable = { ...json, order_status: 7 }
  const ownerless = { ...json, user: undefined }
  const { source, filter } = create([unreadable, JSON.parse(JSON.stringify(ownerless)), { ...json, type: 'dhl' }, json])
  expect(await source.getOrdersInProgress()).toMatchObject([{ id: 'a' }])
  expect(filter().where[0].created_at.value).toEqual({
    start: '2026-02-28T00:00:00-05:00',
    end: '2046-03-01T23:59:59-05:00',
  })
})
