import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'

/** A point as a part of a page's location. */
export function utilSetLatLong({ latitude, longitude }: ZuviLatLng): string {
  return `lat=${decimal(latitude)}&lng=${decimal(longitude)}`
}

const decimal = (degrees: number) => (Number.isInteger(degrees) ? `${degrees}.0` : `${degrees}`)
