import { expect, test } from 'vitest'
import { searchHomeViewOf } from './search_home_view'

test.each([
  ['initial', 'loaded', 'initial', 'initial'],
  ['loading', 'loaded', 'loading', 'loading'],
  ['nothing', 'loading', 'nothing', 'nothing'],
  ['loaded', 'initial', 'initial', 'initial'],
  ['loaded', 'loading', 'loading', 'loading'],
  ['loaded', 'loaded', 'loaded', 'loaded'],
  ['loaded', 'failed', 'loaded', 'loaded'],
  ['failed', 'loading', 'loading', 'failed'],
  ['failed', 'loaded', 'loaded', 'failed'],
  ['failed', 'nothing', 'nothing', 'failed'],
  ['failed', 'failed', 'failed', 'failed'],
] as const)('merchants %s and items %s: %s, within one business type %s', (merchants, items, inAll, inOne) => {
  expect(searchHomeViewOf(merchants, items, undefined)).toBe(inAll)
  expect(searchHomeViewOf(merchants, items, 'restaurants')).toBe(inOne)
})
