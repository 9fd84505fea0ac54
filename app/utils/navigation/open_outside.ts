import { device } from '@/app/core/device/device'

const safe = ['https:', 'market:', 'tel:']

/** Opens an address that the backend has sent, if it is of a web page, a store or a telephone. */
export async function openOutside(address: string): Promise<void> {
  if (!URL.canParse(address)) return
  const { protocol, href } = new URL(address)
  if (safe.includes(protocol)) await device.links.open(href)
}
