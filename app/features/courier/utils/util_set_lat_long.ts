import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'

/** A point as a part of a page's location. */
export function utilSetLatLong({ latitude, longitude }: ZuviLatLng): string {
  return `lat=${decimal(latitude)}&lng=${decimal(longitude)}`
}

/** Also whole numbers get a decimal place. */
export const decimal = (number: number): string => (Number.isInteger(number) ? `${number}.0` : `${number}`)
