import { expect, test } from 'vitest'
import { device } from '@/app/core/device/device'
import { Preferences, preferences } from './preferences'

test('what is absent or of another type reads as its default', async () => {
  const onFreshInstallation = {
    token: 'guest',
    userName: 'anonymousUser',
    phoneNumber: '0000000000',
    phoneCode: '+507',
    isLogged: false,
    isFirstTime: true,
    latitude: undefined,
    address: undefined,
    yappyMerchantCloseTime: 10,
  }
  expect(preferences).toMatchObject(onFreshInstallation)
  for (const key of Object.keys(onFreshInstallation)) await device.store.write(key, key === 'phoneCode' ? 507 : '8.9')
  const { latitude, phoneCode, isFirstTime, yappyMerchantCloseTime } = preferences
  expect([latitude, phoneCode, isFirstTime, yappyMerchantCloseTime]).toEqual([undefined, '+507', true, 10])
})

test('the end of a session forgets who the customer is, but not where orders go', async () => {
  const kept = { phoneNumber: '61234567', latitude: 8.9, longitude: -79.5 }
  const session = { token: 'jwt', refreshToken: 'next', userId: 'u', userName: 'Ana', corporateId: 'c' }
  await preferences.set({ ...kept, ...session, isLogged: true, isFirstTime: false, isNewSignup: true })
  expect(preferences).toMatchObject({ ...kept, ...session, isLogged: true, isFirstTime: false, isNewSignup: true })
  expect(device.store.read('token')).toBeUndefined()

  await preferences.clearUserSesion()
  const guest = { token: 'guest', refreshToken: '', userId: '', userName: 'anonymousUser', corporateId: '' }
  expect(preferences).toMatchObject({ ...kept, ...guest, isLogged: false, isFirstTime: false, isNewSignup: false })
})

test('an address that is taken away reads as an empty text', async () => {
  await preferences.set({ address: undefined })
  expect(preferences.address).toBe('')
})

test('opening twice is refused', async () => {
  const opened = new Preferences()
  await opened.init()
  await expect(opened.init()).rejects.toThrow('open already')
})
