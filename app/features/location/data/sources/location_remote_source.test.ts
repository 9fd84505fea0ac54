import { beforeEach, expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import { HttpClient, HttpRequestError, type HttpResponse } from '@/app/core/http/http_client'
import { ZuviLatLng } from '../models/zuvi_lat_lng'
import { LocationRemoteSource } from './location_remote_source'

const point = new ZuviLatLng({ latitude: 8.9524, longitude: -79.5354 })

function create(answer: object) {
  const [client, googleClient] = [new HttpClient(), new HttpClient()]
  const send = vi.spyOn(client, 'send').mockResolvedValue(answer as HttpResponse)
  const askGoogle = vi.spyOn(googleClient, 'send').mockResolvedValue(answer as HttpResponse)
  return { source: new LocationRemoteSource(client, googleClient), send, askGoogle }
}

beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}))

test.each([
  ['street_address,route', 'route'],
  ['premise,locality,street_address', 'street_address'],
  ['premise,country', 'premise'],
])('of the addresses %s, the %s describes a point best', async (types, best) => {
  const results = types.split(',').map((type) => ({ types: [type], formatted_address: type }))
  const { source, send } = create({ data: { status: 'OK', results } })
  const { results: [result] = [] } = await source.getAddressInfoFromGeolocation(point)
  expect(result?.formattedAddress).toBe(best)
  expect(send).not.toHaveBeenCalled()
})

test('a point without an address fails, and the record of it holds no key', async () => {
  const { source } = create({ data: { status: 'ZERO_RESULTS', results: [] } })
  const record = vi.spyOn(device.crashReports, 'record')
  await expect(source.getAddressInfoFromGeolocation(point)).rejects.toThrow('ZERO_RESULTS')

  vi.stubGlobal('fetch', () => Promise.reject(new Error('offline')))
  const offline = new LocationRemoteSource(new HttpClient(), new HttpClient())
  await expect(offline.getAddressInfoFromGeolocation(point)).rejects.toThrow()
  vi.unstubAllGlobals()
  expect(record).toHaveBeenCalledTimes(2)
  expect(record.mock.calls.join()).not.toContain('key=')
})

test('only the status 200 means that the service delivers to a point', async () => {
  const { source, send } = create({ status: 200 })
  expect(await source.isLocationWithinCoverage(point)).toBe(true)
  send.mockResolvedValue({ status: 201 } as HttpResponse)
  expect(await source.isLocationWithinCoverage(point)).toBe(false)
  const record = vi.spyOn(device.crashReports, 'record')
  send.mockRejectedValue(new HttpRequestError('response', { url: '' } as never, { status: 400 } as HttpResponse))
  expect(await source.isLocationWithinCoverage(point)).toBe(false)
  expect(record).not.toHaveBeenCalled()
})
