import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { Haversine, radians } from './great_circle_distance_calculator/haversine'

/** How many metres lie between two points. */
export function haversineDistance(from: ZuviLatLng, to: ZuviLatLng): number {
  return Haversine.distance(
    radians(from.latitude),
    radians(from.longitude),
    radians(to.latitude),
    radians(to.longitude),
  )
}
