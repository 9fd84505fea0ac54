import type { ZuviLatLng } from '../data/models/zuvi_lat_lng'

/** That of the earth at the equator, in metres. */
const diameter = 12_756_274

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** How many metres lie between two points, along the surface of the earth. */
export function haversineDistance(from: ZuviLatLng, to: ZuviLatLng): number {
  const [start, end] = [radians(from.latitude), radians(to.latitude)]
  const a =
    Math.sin((end - start) / 2) ** 2 +
    Math.cos(start) * Math.cos(end) * Math.sin(radians(to.longitude - from.longitude) / 2) ** 2
  // Rounding can lift it a little over 1 for points that lie opposite each other.
  return diameter * Math.asin(Math.min(1, Math.sqrt(a)))
}
