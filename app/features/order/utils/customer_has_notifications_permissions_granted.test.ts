import { expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import { preferences } from '@/app/core/preferences/preferences'
import { customerHasNotificationsPermissionsGranted } from './customer_has_notifications_permissions_granted'

test.each([
  [true, 'token', true],
  [false, 'token', false],
  [true, '', false],
])(
  'with permission %s and the address "%s" at the backend the phone shows notifications: %s',
  async (is, knownPushAddress, isShown) => {
    vi.spyOn(device.pushMessages, 'hasPermission').mockResolvedValue(is)
    await preferences.set({ knownPushAddress })
    expect(await customerHasNotificationsPermissionsGranted()).toBe(isShown)
  },
)
