/*
 * Checks which opening time is shown for a merchant, and the text for an item's slot, with the
 * clock frozen on a Wednesday. Merchants are built from JSON, so the reading of their models is
 * exercised as well.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { DayModelEnum } from '@/app/features/marketplace/merchants/data/models/item_catalog'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { getScheduleText, utilGetDateTimeFromStartAndEndMinutes, utilGetMerchantTiming } from './util_merchant_timing'

// Without this the frozen clock would leak into the next test.
afterEach(() => void vi.useRealTimers())

/**
 * Times are minutes since midnight, so 480 is 08:00.
 */
const ranges = (...times: [number, number][]) =>
  times.map(([start_time, end_time]) => ({ day: 'WE', start_time, end_time }))
const week = (...entries: [string[] | null, string, string][]) => ({
  timings: { weekly_schedule: entries.map(([days, start_time, end_time]) => ({ days, start_time, end_time })) },
})
/**
 * Open from 08:00 to 12:00 and from 15:00 to 22:00.
 */
const twoShifts = ranges([480, 720], [900, 1320])

// Expected texts begin with the day of the month: 3 is the Wednesday, 5 the Friday. A range that
// ends at minute 1440 closes at 00:00 on the 4th.
test.each([
  ['13:00', 'open', { merchantStatus: 1, day: ranges([480, 720], [780, 1440]) }, '3 13:00 - 4 00:00'],
  ['13:00', 'closed until later', { merchantStatus: 2, day: twoShifts }, '3 15:00 - 3 22:00'],
  ['13:00', 'closed early', { merchantStatus: 2, close_soon: true, day: twoShifts }, '3 08:00 - 3 12:00'],
  ['23:00', 'closed for today', { merchantStatus: 2, day: twoShifts }, '3 08:00 - 3 12:00'],
  [
    '23:00',
    'closed until a day of its week, shown on today',
    { merchantStatus: 2, day: twoShifts, settings: week([['TH'], '09:30', '10:00']) },
    '3 09:30 - 3 10:00',
  ],
  ['10:00', 'known by its week', { settings: week([['WE', 'FR'], '08:00', '17:00']) }, '3 08:00 - 3 17:00'],
  ['17:00', 'just closing', { settings: week([['WE', 'FR'], '08:00', '17:00']) }, '5 08:00 - 5 17:00'],
  ['10:00', 'without days in its week', { settings: week([null, '', ''], [['WE'], '08:00', '17:00']) }, undefined],
  ['10:00', 'without readable times', { settings: week([['WE'], ':30', '17:00']) }, undefined],
  ['10:00', 'without any times', {}, undefined],
])('at %s a merchant %s shows the right opening time', (time, _, json, shown) => {
  // The text names no zone, so it is read as local time, which is also what the code under test
  // reads.
  vi.useFakeTimers({ now: new Date(`2026-06-03T${time}`) }) // a Wednesday
  const timing = utilGetMerchantTiming(MerchantModel.fromJson(json))
  const format = (date: Date) => `${date.getDate()} ${date.toTimeString().slice(0, 5)}`
  expect(timing && `${format(timing.openingDate)} - ${format(timing.closingDate)}`).toBe(shown)
})

test.each([
  ['WE', 'Disponible de 8:30AM a 10:00PM'],
  ['FR', 'Disponible el viernes de 8:30AM a 10:00PM'],
])('on a Wednesday an item of %s tells "%s"', (day, text) => {
  // Noon on the same Wednesday, so WE is today and FR needs its day named.
  vi.useFakeTimers({ now: new Date('2026-06-03T12:00') })
  const slot = DayModelEnum.fromJson({ day, start_time: 510, end_time: 1320 })
  expect(getScheduleText(slot, utilGetDateTimeFromStartAndEndMinutes(slot)!)).toBe(text)
})
