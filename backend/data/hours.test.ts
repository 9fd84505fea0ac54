import { expect, test, vi } from 'vitest'
import { hoursOf } from './hours'

test('shops keep to their rhythm at any time of the day', () => {
  vi.useFakeTimers()
  for (let now = 0; now < 24 * 60; now += 5) {
    vi.setSystemTime(new Date(2026, 5, 10, 0, now))

    const [start, end] = hoursOf('open')
    expect(start <= now && end - now > 60, `open at ${now}`).toBe(true)

    const [laterStart, earlierEnd] = hoursOf('closed')
    expect(now < laterStart - 30 || now > earlierEnd, `closed at ${now}`).toBe(true)

    const [, closing] = hoursOf('closing')
    expect(closing - now, `closing at ${now}`).toSatisfy((left: number) => left >= 15 && left < 50)

    const opening = (hoursOf('opening')[0] - now + 24 * 60) % (24 * 60)
    expect(opening, `opening at ${now}`).toSatisfy((left: number) => left >= 15 && left < 50)
  }
})
