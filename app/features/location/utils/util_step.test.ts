import { expect, test } from 'vitest'
import { utilStepColor } from './util_step'

test.each([
  ['B', '#0066CC'],
  ['h', '#0ECBCC'],
  ['', '#0ECBCC'],
])('the step "%s" is %s', (step, colour) => expect(utilStepColor(step)).toBe(colour))
