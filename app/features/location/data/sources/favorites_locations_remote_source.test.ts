import { expect, test, vi } from 'vitest'
import { HttpClient, type HttpResponse } from '@/app/core/http/http_client'
import { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import { FavoritesLocationsRemoteSource } from './favorites_locations_remote_source'

const json = { _id: 'a/b', type: 'office', location: [9, -79], created_at: '2026-01-01T10:00:00Z' }

test('saved addresses come newest first, and only what customers can change is sent back', async () => {
  const client = new HttpClient()
  const recent = { ...json, type: 'recent', additional_instructions: 'Ring', created_at: '2026-02-01T10:00:00Z' }
  const send = vi.spyOn(client, 'send').mockResolvedValue({ data: [json, recent] } as HttpResponse)
  const source = new FavoritesLocationsRemoteSource(client)

  const [newest, oldest] = await source.getCustomerAddresses()
  expect(newest).toMatchObject({ type: EnumFavoriteLocationType.recent, additionalInstructions: '' })
  expect(oldest).toMatchObject({ type: EnumFavoriteLocationType.other, alias: '' })

  send.mockResolvedValue({ status: 200 } as HttpResponse)
  expect(await source.updateCustomerAddress(oldest!)).toBe(false)
  const { url, body } = send.mock.lastCall![0]
  expect(url).toMatch(/\/customer-addresses\/a%2Fb$/)
  const sent = ['alias', 'type', 'address', 'location', 'building_appartment', 'reference_point']
  expect(Object.keys(body!)).toEqual([...sent, 'additional_instructions'])
})
