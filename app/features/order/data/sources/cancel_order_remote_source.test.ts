import { expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import type { DeviceInformation } from '@/app/core/device/information'
import { HttpClient, type HttpResponse } from '@/app/core/http/http_client'
import { getOrderFromJson } from '../models/order_model'
import { CancelOrderRemoteSource } from './cancel_order_remote_source'

const order = { _id: 'id', order_id: 7, external_order_id: 'a/b', order_status: 'new' }
const byCustomer = 'cancelled_by_customer'

test.each([
  [{ type: 'merchant' }, 'PUT v2/api/order/cancel/merchant/a%2Fb', 'v2/api/order/cancel/reasons/merchant/a%2Fb'],
  [
    { type: 'merchant', metadata: { api_version: 'v3' } },
    'PATCH v3/api/order/cancel',
    'v3/api/order/cancel/reasons/merchant/a%2Fb',
  ],
  [{ type: 'yappy' }, 'PUT v2/api/order/cancel/pre-order/a%2Fb', 'v2/api/order/cancel/reasons/pre-order/a%2Fb'],
  [{ type: 'courier' }, 'PUT v2/api/order/cancel/courier/7', 'v2/api/order/cancel/reasons/courier/a%2Fb'],
])('an order of the kind %j is cancelled where it belongs', async (kind, cancelled, explained) => {
  vi.spyOn(device.information, 'read').mockResolvedValue({} as DeviceInformation)
  const client = new HttpClient()
  const send = vi.spyOn(client, 'send').mockResolvedValue({} as HttpResponse)
  const sent = () => {
    const [{ method, url, body }] = send.mock.lastCall!
    return [`${method} ${url.replace('/customer/order/', '')}`, body]
  }
  const source = new CancelOrderRemoteSource(client)
  await source.cancelOrder(getOrderFromJson({ ...order, ...kind })!)
  const body = cancelled.startsWith('PATCH')
    ? { order_id: 'id', reason: byCustomer, type: 'merchant' }
    : { reasons: byCustomer }
  expect(sent()).toEqual([cancelled, { ...body, app: expect.objectContaining({ app_name: 'customer' }) }])
  await source.sendReasonForCancelingOrder(getOrderFromJson({ ...order, ...kind })!, 'Otros - Ya comí')
  expect(sent()).toEqual([`PUT ${explained}`, { reasons: 'Otros - Ya comí' }])
})
