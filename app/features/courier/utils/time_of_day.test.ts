import { expect, test, vi } from 'vitest'
import { actualDay, actualHour, allHours, TimeOfDay, to5minutes } from './time_of_day'

const at = (time: string) => new TimeOfDay(Number(time.slice(0, 2)), Number(time.slice(3)))

test.for([
  ['09:00', '09:00'],
  ['10:01', '10:05'],
  ['10:56', '11:00'],
  ['23:55', '23:55'],
  ['23:56', '00:00'],
])('%s can be chosen as %s', ([time, rounded]) => {
  expect(to5minutes(at(time!))).toEqual(at(rounded!))
})

test('steps go past midnight, days keep the time', () => {
  expect(actualHour(1, at('23:55'))).toEqual(at('00:00'))
  vi.useFakeTimers({ now: new Date(2026, 11, 31, 23, 58) })
  expect(actualDay(1)).toEqual(new Date(2027, 0, 1, 23, 58))
})

test('the hour wheel lists every five minutes that are left', () => {
  const day = allHours(at('00:00'), at('23:55'))
  expect(day).toHaveLength(288)
  expect([day[0], day[150], day[159], day[287]]).toEqual(['00:00 am', '12:30 pm', '01:15 pm', '11:55 pm'])

  const rest = allHours(at('10:03'), at('23:55'))
  expect([rest[0], rest.at(-1)]).toEqual(['10:05 am', '11:55 pm'])
  expect(allHours(at('23:55'), at('23:55'))).toEqual(['11:55 pm'])
  expect(allHours(at('23:56'), at('23:55'))).toEqual([])
})
