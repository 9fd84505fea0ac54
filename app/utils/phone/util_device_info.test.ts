import { expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import { utilSetDeviceInfoToQuery } from './util_device_info'

test('the body of a request tells which app and phone send it, in place of what it told before', async () => {
  vi.spyOn(device.information, 'read').mockResolvedValue({
    appVersion: '4.2.0',
    buildNumber: '77',
    osVersion: '14',
    manufacturer: 'Acme',
    model: 'A5',
    buildId: 'UP1A',
  })
  const body = { reasons: 'cancelled_by_customer', app: { old: true } }
  expect(await utilSetDeviceInfoToQuery(body)).toBe(body)
  expect(JSON.stringify(body)).toBe(
    '{"reasons":"cancelled_by_customer","app":{"app_name":"customer","client_language":"es","app_version":"4.2.0",' +
      '"os":"android","os_version":"14","device_manufacturer":"Acme","device_model":"A5","device_unique_id":"UP1A"}}',
  )
})
