import { expect, test } from 'vitest'
import { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { utilSetLatLong } from './util_set_lat_long'

test('a place is told in numbers that each have a decimal', () => {
  expect(utilSetLatLong(new ZuviLatLng({ latitude: 8, longitude: -79.5354 }))).toBe('lat=8.0&lng=-79.5354')
})
