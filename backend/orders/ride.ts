import type { Point } from '../data/places.ts'
import { findWay, placeOn } from '../data/way_finder.ts'
import { perWorld, type World } from '../world.ts'
import type { Order, Stop } from './order.ts'

/** Where tests have put couriers, by the numbers of their rides; nowhere for those who can't be found. */
export const putCouriers = perWorld(() => new Map<string, Point | undefined>())

/** Where the courier of an order is at this moment. */
export function positionOf(world: World, order: Order): Point | undefined {
  const put = putCouriers(world)
  if (put.has(order.fleet_id)) return put.get(order.fleet_id)
  const { way, ms } = legOf(order)
  return placeOn(way, (way.metres * (Date.now() - Date.parse(order.updated_at))) / ms)
}

/** The way to the next stop, and how long the courier takes for it: a city is soon crossed here. */
export function legOf({ order_status, deliveries, type }: Order) {
  const next = Math.max(
    0,
    deliveries.findIndex(({ state }) => !state),
  )
  const to = pointOf(deliveries[next]!)
  if (order_status !== 'dispatched') {
    const near = { lat: to.lat + 0.006, lng: to.lng - 0.005 }
    return { way: findWay(order_status === 'assigned' ? near : to, to), ms: 20_000 }
  }
  const way = findWay(pointOf(deliveries[next - 1]!), to)
  const seconds = Math.min(120, Math.max(60, way.seconds / 5))
  return { way, ms: type === 'courier' ? seconds * 500 : seconds * 1000 }
}

const pointOf = ({ latitude, longitude }: Stop) => ({ lat: latitude, lng: longitude })
