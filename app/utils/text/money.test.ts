import { expect, test } from 'vitest'
import { money } from './money'

test('an amount has two decimals, and its sign before the currency', () => {
  expect(money(7.5)).toBe('$\u00a07.50')
  expect(money(-3)).toBe('-$\u00a03.00')
})
