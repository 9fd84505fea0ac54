import { device } from '@/app/core/device/device'

/** Puts a picture from the network into the phone's gallery. Tells whether it is there. */
export async function savePicture(url: string): Promise<boolean> {
  try {
    const answer = await fetch(url)
    if (!answer.ok) return false
    await device.photos.save(await answer.blob(), url.split(/[?#]/)[0]!.split('/').at(-1) || 'photo')
    return true
  } catch {
    return false
  }
}
