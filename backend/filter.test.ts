/*
 * Runs select on three orders with one filter per row and compares the ids found, in order. Each
 * filter passes through JSON and readFilter, as a query parameter would, so the defaults for
 * missing parts are tested too.
 */
import { expect, test } from 'vitest'
import { readFilter, select } from './filter.ts'

/**
 * At -05:00, 'late' falls at 23:30 on 5 March, though its UTC date is the 6th. 'errand' has no
 * merchant or debt, and the others no _deleted, which covers missing fields.
 */
const orders = [
  { _id: 'lunch', type: 'merchant', created_at: '2026-03-05T17:00:00.000Z', merchant: { kind: 'food' }, debt: 0 },
  { _id: 'late', type: 'merchant', created_at: '2026-03-06T04:30:00.000Z', merchant: { kind: 'shop' }, debt: 3.5 },
  { _id: 'errand', type: 'courier', created_at: '2026-03-04T12:00:00.000Z', _deleted: true },
]

// Without orderBy the order of the list stays. Page 2 of size 1 takes the second of late, lunch,
// errand.
test.each<[what: string, filter: object, found: string[]]>([
  ['all without a condition', {}, ['lunch', 'late', 'errand']],
  ['a value', { where: [{ type: 'courier' }] }, ['errand']],
  ['one of several values', { where: [{ type: ['courier', 'pre-order'] }] }, ['errand']],
  ['a field of a field, also where it is missing', { where: [{ 'merchant.kind': 'food' }] }, ['lunch']],
  ['alternatives', { where: [{ type: 'courier' }, { 'merchant.kind': 'shop' }] }, ['late', 'errand']],
  [
    'all conditions of one alternative',
    { where: [{ type: 'merchant', debt: { searchType: 'gt', value: 0 } }] },
    ['late'],
  ],
  ['what has not a value', { where: [{ _deleted: { searchType: 'not', value: true } }] }, ['lunch', 'late']],
  ['one of several by name', { where: [{ _id: { searchType: 'in', value: ['late'] } }] }, ['late']],
  [
    'a day in its own time zone',
    {
      where: [
        {
          created_at: {
            searchType: 'between',
            value: { start: '2026-03-05T00:00:00-05:00', end: '2026-03-05T23:59:59-05:00' },
          },
        },
      ],
    },
    ['lunch', 'late'],
  ],
  ['the newest first', { orderBy: { created_at: 'DESC' } }, ['late', 'lunch', 'errand']],
  ['a page', { orderBy: { created_at: 'DESC' }, page: { pageIndex: 2, size: 1 } }, ['lunch']],
])('a list gives %s', (_, filter, found) => {
  expect(select(orders, readFilter(JSON.stringify(filter))).map(({ _id }) => _id)).toEqual(found)
})
