import { expect, test, vi } from 'vitest'
import { ServerFailure } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { RequestAhead } from './request_ahead'

test('an early answer is taken once, where it was asked for, and only if it is good', async () => {
  let count = 0
  const request = vi.fn(async () => ({ value: ++count }))
  const ahead = new RequestAhead<number>(request)
  ahead.send()
  expect(request).not.toHaveBeenCalled()

  void preferences.set({ latitude: 8.9, longitude: -79.5 })
  ahead.send()
  ahead.send()
  expect(await ahead.take()).toEqual({ value: 1 })
  // More may still come in about the same place.
  ahead.send()
  expect(request).toHaveBeenCalledOnce()
  expect(await ahead.take()).toEqual({ value: 2 })

  void preferences.set({ latitude: 9 })
  ahead.send()
  void preferences.set({ latitude: 9.1 })
  expect(await ahead.take()).toEqual({ value: 4 })

  ahead.send()
  expect(ahead.takeEarly()).toBeUndefined()
  await new Promise((resolve) => setTimeout(resolve))
  expect([ahead.takeEarly(), ahead.takeEarly()]).toEqual([5, undefined])

  void preferences.set({ latitude: 9.2 })
  request.mockResolvedValueOnce({ failure: new ServerFailure() } as never)
  ahead.send()
  expect(await ahead.take()).toEqual({ value: 6 })
})
