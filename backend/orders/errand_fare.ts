import type { Point } from '../data/places.ts'
import { findWay } from '../data/way_finder.ts'
import { idOf } from '../random.ts'
import { sum, toDollars } from './bill.ts'

/** What goes on errands, and what it costs in cents: to come, for each kilometre, and for each minute beyond five. */
export const vehicles = [
  { name: 'moto', label: 'Moto', base: 225, kilometre: 31, minute: 10 },
  { name: 'carro', label: 'Carro', base: 375, kilometre: 52, minute: 15 },
  { name: 'minivan', label: 'Panel', base: 950, kilometre: 95, minute: 25 },
].map((vehicle) => ({ ...vehicle, _id: idOf(`vehicle ${vehicle.name}`) }))

export type Vehicle = (typeof vehicles)[number]

/** For every door after the second. */
const nextDoor = 100

export type ErrandFare = ReturnType<typeof createErrandFare>

/** Prices the way from stop to stop, and back if the courier returns. All amounts are whole cents. */
export function createErrandFare(vehicle: Vehicle, stops: Point[], isOneway: boolean) {
  const ways = stops.slice(1).map((stop, index) => findWay(stops[index]!, stop))
  const wayBack = isOneway ? undefined : findWay(stops.at(-1)!, stops[0]!)
  const kilometres = sum(ways.map(({ metres }) => metres)) / 1000
  const back = (wayBack?.metres ?? 0) / 1000
  const minutes = Math.round(sum([...ways, wayBack].map((way) => way?.seconds ?? 0)) / 60)
  const costs = {
    base: vehicle.base,
    distance: Math.round(kilometres * vehicle.kilometre),
    doors: nextDoor * Math.max(0, stops.length - 2),
    way_back: Math.round(back * vehicle.kilometre * 0.6),
    time: vehicle.minute * Math.max(0, minutes - 5),
  }
  const subtotal = sum(Object.values(costs))
  const taxes = Math.round(subtotal * 0.07)
  return { vehicle, kilometres: kilometres + back, minutes, ...costs, subtotal, taxes, total: subtotal + taxes }
}

/** A fare as the service answers whoever asks for the prices of a route. */
export const describeErrandFare = (fare: ErrandFare) => ({
  name: fare.vehicle.name,
  external_id: fare.vehicle._id,
  total: toDollars(fare.total),
  itbms: toDollars(fare.taxes),
  subtotal: toDollars(fare.subtotal),
  delivery_charges_inst: [
    {
      'Base Fare': toText(fare.base),
      Taxes: toText(fare.taxes),
      'Distance Fare': toText(fare.distance),
      'Delivery Fare': toText(fare.doors),
      'Return Fare': toText(fare.way_back),
      'Wait Time Fare': toText(0),
      'Time Fare': toText(fare.time),
    },
  ],
  estimated_distance: fare.kilometres.toFixed(2),
})

export const toText = (cents: number) => toDollars(cents).toFixed(2)
