/*
 * Checks that later capitals are lowered and empty text stays empty.
 */
import { expect, test } from 'vitest'
import { capitalize } from './capitalize'

test('only the first letter is a capital', () => {
  expect(capitalize('con BBQ')).toBe('Con bbq')
  expect(capitalize('')).toBe('')
})
