import { expect, test } from 'vitest'
import { shortString } from '@/app/features/courier/utils/short_string'
import { utilSetLatLong } from '@/app/features/courier/utils/util_set_lat_long'
import { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { utilStepColor } from '@/app/features/location/utils/util_step'
import { capitalize } from '@/app/features/marketplace/shared/utils/capitalize'
import { money } from './money'

test.each([
  [capitalize('con BBQ'), 'Con bbq'],
  [capitalize(''), ''],
  [money(7.5), '$\u00a07.50'],
  [money(-3), '-$\u00a03.00'],
  [utilStepColor('B'), '#0066CC'],
  [utilStepColor('h'), '#0ECBCC'],
  [utilStepColor(''), '#0ECBCC'],
  [utilSetLatLong(new ZuviLatLng({ latitude: 8, longitude: -79.5354 })), 'lat=8.0&lng=-79.5354'],
])('%s is %s', (result, expected) => expect(result).toBe(expected))

test('a long text is cut without halving an emoji', () => {
  const lengthOf = (text: string) => shortString(text).length
  expect(lengthOf(`  ${'a'.repeat(4003)}`)).toBe(4000)
  expect(lengthOf(`${'a'.repeat(3999)}🛵`)).toBe(3999)
  expect(lengthOf(`${'a'.repeat(3998)}🛵`)).toBe(4000)
})
