import { expect, test, vi } from 'vitest'
import { Timetable } from '../data/models/order_fields'
import { getCancelledTimeTable, totalWorkingDays } from './util_working_hours'

test.each([
  ['2026-03-06T10:00Z', '2026-03-11T11:00Z', 3], // Friday to Wednesday
  ['2026-03-06T10:00Z', '2026-03-11T09:00Z', 2],
  ['2026-03-02T10:00Z', '2026-03-05T10:00Z', 3],
  ['2026-03-02T10:00Z', '2026-03-03T09:59Z', 0],
  ['2026-03-03T10:00Z', '2026-03-02T10:00Z', 0],
])('from %s to %s there are %i working days', (date, now, days) => {
  vi.useFakeTimers({ now: new Date(now) })
  expect(totalWorkingDays(new Date(date))).toBe(days)
})

test('any exact time of the cancellation comes before the others', () => {
  const read = (json: object) => getCancelledTimeTable(Timetable.fromJson(json))?.getTime()
  expect(read({ cancelled: { timestamps: 5 }, cancelled_by_merchant: { timestamp: 7 } })).toBe(7000)
  expect(read({ cancelled: { timestamps: 5 }, delivered: { timestamp: 7 } })).toBe(5000)
  expect(read({ delivered: { timestamp: 7 } })).toBeUndefined()
})
