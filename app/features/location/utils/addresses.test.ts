import { expect, test } from 'vitest'
import { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import { CustomerAddress } from '../data/models/customer_address'
import { GeoCodeResponse } from '../data/models/geo_code_response'
import { ZuviLatLng } from '../data/models/zuvi_lat_lng'
import { getFullAddress, getHomeHeaderLocation, utilTranslateAddressAlias } from './address_texts'
import { haversineDistance } from './haversine_distance'
import { getBestLocationAddresses } from './saved_address_at'
import { selectBestLocation } from './select_best_location'

const here = new ZuviLatLng({ latitude: 8.98, longitude: -79.52 })
const metresNorth = (metres: number) => here.latitude + (metres / 6_378_137) * (180 / Math.PI)

function addressAt(metres: number): CustomerAddress {
  const { other } = EnumFavoriteLocationType
  return CustomerAddress.fromForm({ locationType: other, position: here.copyWith({ latitude: metresNorth(metres) }) })
}

const halfEquator = Math.PI * 6_378_137

test.each([
  [[8.9824, -79.52], [8.9824, -79.52], 0],
  [[8.9824, -79.52], [8.9833, -79.52], 100.19],
  [[0, 0], [0, 1], halfEquator / 180],
  [[0, 0], [0, 180], halfEquator],
  [[90, -180], [-90, 0], halfEquator],
])('from %j to %j it is %d metres', (from, to, metres) => {
  const [start, end] = [from, to].map(([latitude = 0, longitude = 0]) => new ZuviLatLng({ latitude, longitude }))
  expect(haversineDistance(start!, end!)).toBeCloseTo(metres, 2)
})

test('the nearest saved address counts, and none beyond 110 metres', () => {
  const [near, middle, edge, far] = [30, 40, 109.99, 110.5].map(addressAt)
  expect(getBestLocationAddresses(here, [far!, middle!, near!, middle!])).toBe(near)
  expect(getBestLocationAddresses(here, [far!, edge!])).toBe(edge)
  expect(getBestLocationAddresses(here, [far!])).toBeUndefined()
})

test('addresses read well in full and in the header', () => {
  const address = addressAt(0).copyWith({ buildingAppartment: 'Torre 1 ', referencePoint: 'Junto al parque' })
  expect(getFullAddress(address)).toBe('Torre 1, Junto al parque')
  expect(getHomeHeaderLocation('Calle 50, Obarrio, Panamá')).toBe('Calle 50, Obarrio, Panamá')
  expect(getHomeHeaderLocation('Avenida Balboa, Bella Vista')).toBe('Avenida Balboa')
  expect(['HOME', 'constructor'].map(utilTranslateAddressAlias)).toEqual(['Casa', 'constructor'])
})

test('a road without a name is told by its surroundings', () => {
  const component = (type: string, name: string) => ({ types: ['political', type], long_name: name })
  const address_components = [
    component('locality', 'Panamá'),
    component('sublocality', 'Bella Vista'),
    component('route', 'Unnamed Road'),
    component('administrative_area_level_2', 'Distrito'),
  ]
  const result = { formatted_address: 'Unnamed Road, Panamá', address_components }
  const response = GeoCodeResponse.fromJson({ results: [result] })
  expect(selectBestLocation(response)).toBe(' Bella Vista, Panamá, Distrito')
})
