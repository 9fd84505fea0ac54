import type { CustomerAddress } from '../data/models/customer_address'
import type { ZuviLatLng } from '../data/models/zuvi_lat_lng'
import { haversineDistance } from './haversine_distance'

/** How far from a saved address, in metres, the customer still counts as being there. */
const reach = 110

/** Whether a saved address lies exactly there. */
export function isFavAddresses(position?: ZuviLatLng, addresses: readonly CustomerAddress[] = []): boolean {
  return addresses.some((address) => address.position?.equals(position))
}

/** The nearest saved address within reach. */
export function getBestLocationAddresses(
  position: ZuviLatLng,
  addresses: readonly CustomerAddress[],
): CustomerAddress | undefined {
  const [best] = addresses
    .map((address) => ({
      address,
      distance: address.position ? haversineDistance(position, address.position) : Infinity,
    }))
    .filter(({ distance }) => distance <= reach)
    .toSorted((a, b) => a.distance - b.distance)
  return best?.address
}
