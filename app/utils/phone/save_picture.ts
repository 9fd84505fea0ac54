import { device } from '@/app/core/device/device'

/** Puts a picture from the network into the phone's gallery. Tells whether it is there. */
export async function savePicture(url: string): Promise<boolean> {
  try {
    await device.photos.save(await device.requests.download(url), url.split(/[?#]/)[0]!.split('/').at(-1) || 'photo')
    return true
  } catch {
    return false
  }
}
