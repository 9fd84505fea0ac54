import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'

const earthRadius = 6_378_137
const radians = (degrees: number) => (degrees * Math.PI) / 180

/** How many metres lie between two points, along a sphere. */
export function haversineDistance(from: ZuviLatLng, to: ZuviLatLng): number {
  const across = Math.sin(radians(to.latitude - from.latitude) / 2) ** 2
  const along = Math.sin(radians(to.longitude - from.longitude) / 2) ** 2
  const a = across + Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * along
  return 2 * earthRadius * Math.asin(Math.sqrt(Math.min(1, a)))
}
