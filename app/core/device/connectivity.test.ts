import { expect, test, vi } from 'vitest'
import { BrowserConnectivity } from './connectivity'

test('tells every result, and believes only the latest check', async () => {
  vi.useFakeTimers()
  vi.stubGlobal('window', new EventTarget())
  const connectivity = new BrowserConnectivity('/')
  const answers = [
    [true, 600],
    [false, 0],
    [false, 0],
    [true, 0],
  ] as const
  const check = vi.spyOn(connectivity, 'check')
  for (const [answer, delay] of answers) {
    check.mockImplementationOnce(() => new Promise((resolve) => void setTimeout(resolve, delay, answer)))
  }
  const heard: boolean[] = []
  const end = connectivity.listen((isConnected) => void heard.push(isConnected))
  await vi.advanceTimersByTimeAsync(0)
  window.dispatchEvent(new Event('offline'))
  await vi.advanceTimersByTimeAsync(1_000)
  expect(heard).toEqual([false])
  await vi.advanceTimersByTimeAsync(20_000)
  expect(heard).toEqual([false, false, true])

  end()
  await vi.advanceTimersByTimeAsync(20_000)
  expect(check).toHaveBeenCalledTimes(4)
})
