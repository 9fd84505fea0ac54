import type { OrderModel } from '../data/models/order_model'

/** What the courier photographed at the pick-up. */
export function utilGetCourierPickupImages({ deliveries: [pickup] }: OrderModel): readonly string[] {
  return pickup ? [...pickup.images, ...pickup.signatures, ...pickup.receipt] : []
}

/** What the courier photographed on the way, the latest first. */
export function utilGetCourierDeliveryImages({ deliveries: [pickup, ...stops] }: OrderModel): readonly string[] {
  return stops
    .filter((stop) => !stop.equals(pickup))
    .flatMap(({ signatures, images }) => [...signatures, ...images])
    .toReversed()
}
