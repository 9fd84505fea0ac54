import { device } from '@/app/core/device/device'

/**
 * Whether the phone shows what the backend pushes. If so, the live connection keeps silent; without a push service that
 * would leave customers without any news, whatever they have allowed.
 */
export async function customerHasNotificationsPermissionsGranted(): Promise<boolean> {
  if (!(await device.pushMessages.hasPermission())) return false
  const token = await device.pushMessages.getToken().catch(() => '')
  return token !== ''
}
