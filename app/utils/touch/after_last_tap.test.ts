// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest'
import { afterLastTap } from './after_last_tap'

test('a hand rests some time after its last tap, also where a busy phone hears of that late', () => {
  vi.useFakeTimers()
  const told: boolean[] = []
  const stop = afterLastTap(500, (isResting) => told.push(isResting))
  const tapAt = (timeStamp: number) =>
    dispatchEvent(Object.defineProperty(new Event('pointerdown'), 'timeStamp', { value: timeStamp }))
  const start = performance.now()

  vi.advanceTimersByTime(400)
  tapAt(start + 400)
  vi.advanceTimersByTime(500)
  expect(told).toEqual([false, true])

  tapAt(start + 800)
  vi.advanceTimersByTime(399)
  expect(told).toEqual([false, true, false])
  vi.advanceTimersByTime(1)
  tapAt(start + 1300)
  expect(told).toEqual([false, true, false, true])
  stop()
})
