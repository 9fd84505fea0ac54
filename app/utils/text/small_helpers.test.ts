import { expect, test } from 'vitest'
import { shortString } from '@/app/features/courier/utils/short_string'
import { utilSetLatLong } from '@/app/features/courier/utils/util_set_lat_long'
import { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { capitalize } from '@/app/features/marketplace/shared/utils/capitalize'
import { utilStepColor } from '../merchants/util_step'
import { utilTranslateAddressAlias } from '../places/util_translate_address_alias'
import { getFontSize, utilSize } from '../touch/screen_sizes'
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
  [utilTranslateAddressAlias('HOME'), 'Casa'],
  [utilTranslateAddressAlias('constructor'), 'constructor'],
])('%s is %s', (result, expected) => expect(result).toBe(expected))

test('a long text is cut without halving an emoji', () => {
  const lengthOf = (text: string) => shortString(text).length
  expect(lengthOf(`  ${'a'.repeat(4003)}`)).toBe(4000)
  expect(lengthOf(`${'a'.repeat(3999)}🛵`)).toBe(3999)
  expect(lengthOf(`${'a'.repeat(3998)}🛵`)).toBe(4000)
})

test('sizes follow the screen', () => {
  const screens = ['414x896', '414x901', '390x844', '360x640', '600x400', '400x900']
  const sizes = screens
    .map((screen) => screen.split('x').map(Number))
    .map(([width = 0, height = 0]) => ({ width, height }))
  expect(sizes.map(getFontSize)).toEqual([13, 15, 14, 13, 15, 13])
  expect([550, 600, 700, 800].map((height) => utilSize(25, 15, 10, { width: 400, height }))).toEqual([10, 14, 15, 25])
  expect(utilSize(25, 1, 10, { width: 400, height: 600 })).toBe(0)
})
