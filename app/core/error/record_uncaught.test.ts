import { expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import { HttpClient } from '@/app/core/http/http_client'
import { recordUncaught } from './record_uncaught'

test.each([
  {
    answer: () => Promise.reject(new TypeError('offline')),
    reason:
      '{error: HttpRequestError: GET /orders: connection, type: HttpRequestError, reason: null, from_method: ZONED GUARDED}',
  },
  {
    answer: async () => Response.json({ message: 'Closed' }, { status: 500 }),
    reason:
      '{error: HttpRequestError: GET /orders: 500, type: HttpRequestError, reason: {message: Closed}, from_method: ZONED GUARDED}',
  },
])('a failed request that nobody catches is recorded with its answer', async ({ answer, reason }) => {
  vi.stubGlobal('fetch', answer)
  const record = vi.spyOn(device.crashReports, 'record').mockResolvedValue()
  const error = await new HttpClient().send({ url: '/orders?key=1' }).catch((failure: Error) => failure)
  recordUncaught(error)
  expect(record).toHaveBeenCalledWith('Non-Caught Error - ZONED GUARDED', reason, (error as Error).stack)
})
