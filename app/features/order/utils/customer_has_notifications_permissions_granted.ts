import { device } from '@/app/core/device/device'
import { preferences } from '@/app/core/preferences/preferences'

/**
 * Whether the phone gets and shows what the backend pushes. If so, the live connection keeps silent; while the backend
 * doesn't know the phone's address, that would leave customers without any news, whatever they have allowed.
 */
export async function customerHasNotificationsPermissionsGranted(): Promise<boolean> {
  return Boolean(preferences.knownPushAddress) && device.pushMessages.hasPermission()
}
