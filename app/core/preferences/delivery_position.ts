import { LocalStorageException } from '@/app/core/error/exceptions'
import { preferences } from './preferences'

/** Where orders are delivered, as requests carry it. Without it there is nothing to ask for. */
export function deliveryPosition(): { lat: number; lon: number } {
  const { latitude: lat, longitude: lon } = preferences
  if (lat === undefined || lon === undefined) throw new LocalStorageException()
  return { lat, lon }
}

/** Tells one place of delivery from another; empty while there is none. */
export function deliveryPlace(): string {
  const { latitude, longitude } = preferences
  return latitude === undefined || longitude === undefined ? '' : `${latitude},${longitude}`
}
