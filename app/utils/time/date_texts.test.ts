import { expect, test } from 'vitest'
import {
  dayAndMonth,
  getDateTimeOrder,
  utilAddCero,
  utilDateFormat,
  utilDateTimeAmOrPm,
  utilDateTimeAmOrPmWithCaps,
  utilgetDateTimeFormated,
} from './date_texts'

test('dates read as customers know them', () => {
  expect([0, 9, 10].map(utilAddCero)).toEqual(['00', '09', '10'])
  expect(utilDateTimeAmOrPm(new Date(2026, 2, 5, 0, 30))).toBe('12:30 am')
  expect(utilDateTimeAmOrPm(new Date(2026, 2, 5, 12, 0))).toBe('12:00 pm')
  expect(utilDateTimeAmOrPmWithCaps(new Date(2026, 2, 5, 9, 15))).toBe('9:15 A.M.')
  expect(dayAndMonth(new Date(2026, 0, 5))).toBe('5 ene')
  expect(getDateTimeOrder(new Date(2026, 0, 5, 0, 10))).toBe('5 ene 2026 - 12:10 am')
  expect(utilgetDateTimeFormated(new Date(2026, 0, 5, 15, 7))).toBe('5 ene. 2026 - 03:07 pm')
  expect(['2026-12-31T00:00:00.000Z', '2026-12-31', 'Pronto', undefined].map(utilDateFormat)).toEqual([
    '31/12/2026',
    '31/12/2026',
    'Pronto',
    '',
  ])
})
