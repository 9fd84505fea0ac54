import type { CustomerAddress } from '../data/models/customer_address'
import type { ZuviLatLng } from '../data/models/zuvi_lat_lng'
import { getFullAddress, utilTranslateAddressAlias } from './address_texts'
import { haversineDistance } from './haversine_distance'

/** How far from a saved address, in metres, the customer still counts as being there. */
const reach = 110

/** The saved address within reach that has this name, or else the nearest. */
export function getBestLocationAddresses(
  position: ZuviLatLng,
  addresses: readonly CustomerAddress[],
  name?: string,
): CustomerAddress | undefined {
  const near = addresses
    .map((address) => ({
      address,
      distance: address.position ? haversineDistance(position, address.position) : Infinity,
    }))
    .filter(({ distance }) => distance <= reach)
    .toSorted((a, b) => a.distance - b.distance)
    .map(({ address }) => address)
  return near.find(({ alias }) => utilTranslateAddressAlias(alias) === name) ?? near[0]
}

/** What orders that go to a saved address carry along. */
export const deliveryTo = (address: CustomerAddress) => ({
  address: getFullAddress(address),
  homeAddress: utilTranslateAddressAlias(address.alias),
  additionalInstructions: address.additionalInstructions,
})
