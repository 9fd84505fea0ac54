/*
 * Prices courier errands and places the orders for them. Both routes turn coordinates into points
 * with pointOf and get their fare from createErrandFare, so an estimate and an order with the same
 * stops and vehicle are calculated alike. An estimate is refused by place, an order by the words
 * in its details and then by debt, a twin or the payment. The order is placed only after all of
 * these checks have passed.
 */
import { distance, isCovered, places, type Point } from '../data/places.ts'
import { refusals } from '../data/refusals.ts'
import { createErrand, type ErrandRequest } from '../orders/errand.ts'
import { createErrandFare, describeErrandFare, vehicles } from '../orders/errand_fare.ts'
import { placeOrder } from '../orders/orders.ts'
import { chargeCard, checkCompany, checkDebt, refuseTwin } from '../orders/payment.ts'
import { loseAnswer, refuseByWord } from '../orders/refusals.ts'
import { refuse, type Request, type Routes } from '../routes.ts'
import { customerOf } from './auth.ts'

/**
 * A route with a stop at one of these places gets no prices. An order for a courier is refused by the words of
 * `data/refusals.ts` in the instructions of its first stop.
 */
const refusedPlaces: Record<string, object> = {
  'Aeropuerto Internacional de Tocumen': refusals['#lejos'],
  'Palacio de las Garzas': refusals['#abuso'],
}

/** These refuse only companies. */
const placesWithoutCompanies: Record<string, object> = {
  'Banco Nacional Casa Matriz': refusals['#sin-saldo'],
  'Asamblea Nacional': refusals['#sin-envios'],
  'Mercado de Abastos': refusals['#sin-compras'],
  'Hotel El Panamá': refusals['#sin-empresa'],
}

/** No vehicle goes there. */
const island = 'Isla Flamenco'

interface FareRequest {
  type: 'personal' | 'corporate'
  is_oneway: boolean
  locations: { latitude: number; longitude: number }[]
}

export const courier: Routes = {
  'POST /customer/payment/v2/api/fare-estimate': ({ session, body }: Request<FareRequest>) => {
    const customer = customerOf(session)
    const stops = body.locations.map(pointOf)
    if (!stops.every(isCovered)) refuse(400, refusals['#lejos'])
    const isCompany = body.type === 'corporate'
    if (isCompany) checkCompany(customer)
    // Spreading false adds nothing, so a personal request is held against refusedPlaces alone. The
    // tables set the order, not the stops: a route with both the airport and the palace is refused
    // with '#lejos'.
    for (const [name, refusal] of Object.entries({ ...refusedPlaces, ...(isCompany && placesWithoutCompanies) }))
      if (stops.some((stop) => isAt(name, stop))) refuse(400, refusal)
    // This comes after the refusals, so a route with the island and a refused place is refused.
    // The island without one gives an empty list, which is an answer and not an error.
    if (stops.some((stop) => isAt(island, stop))) return []
    return vehicles.map((vehicle) => describeErrandFare(createErrandFare(vehicle, stops, body.is_oneway)))
  },

  'POST /customer/order/v2/api/order/courier': ({
    world,
    session,
    body,
  }: Request<ErrandRequest & { client_id?: string; force_update?: boolean }>) => {
    const customer = customerOf(session)
    refuseByWord(body.details, body)
    const vehicle = vehicles.find(({ _id }) => _id === body.vehicle_type)
    if (!vehicle) refuse(400, { message: 'Vehicle type not found' })
    const start = { latitude: body.from_latitude, longitude: body.from_longitude }
    // The start goes in front of the deliveries, as the first of the stops that the fare is made
    // from.
    const fare = createErrandFare(vehicle, [start, ...body.deliveries].map(pointOf), !!body.is_oneway)
    checkDebt(world, customer)
    // The start and the deliveries are joined in order, and an earlier errand is a twin if its own
    // joined addresses begin with this text. An earlier A,B,C is thus a twin of a new A,B, but an
    // earlier A,B is none of a new A,B,C.
    const addresses = [body.from_address, ...body.deliveries.map(({ address }) => address)].join()
    if (!body.force_update)
      refuseTwin(
        world,
        customer,
        ({ type, deliveries }) =>
          type === 'courier' &&
          deliveries
            .map(({ address }) => address)
            .join()
            .startsWith(addresses),
      )
    if (body.is_corporate) checkCompany(customer)
    // An errand for a company charges no card here. The card comes after the other checks, so that
    // an order which they refuse never gets as far as a charge.
    const payment = body.is_corporate
      ? ({ corporate: true } as const)
      : chargeCard(world, customer, body.client_id, fare.total)
    const order = placeOrder(world, createErrand(customer, body, fare, payment))
    // The order is already placed here, so it stays even if this call keeps the answer from the
    // customer.
    loseAnswer(body.details)
    return order
  },
}

const pointOf = ({ latitude, longitude }: FareRequest['locations'][number]): Point => ({
  lat: latitude,
  lng: longitude,
})

/**
 * Only the first point of a place counts. A name that isn't in places matches no stop.
 */
const isAt = (name: string, point: Point) =>
  places.some((place) => place.name === name && distance(place.points[0]!, point) < 0.1)
