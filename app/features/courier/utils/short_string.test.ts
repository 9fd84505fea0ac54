import { expect, test } from 'vitest'
import { shortString } from './short_string'

test('a long text is cut without halving an emoji', () => {
  const lengthOf = (text: string) => shortString(text).length
  expect(lengthOf(`  ${'a'.repeat(4003)}`)).toBe(4000)
  expect(lengthOf(`${'a'.repeat(3999)}🛵`)).toBe(3999)
  expect(lengthOf(`${'a'.repeat(3998)}🛵`)).toBe(4000)
})
