/*
 * Builds the order for a courier errand from the app's request, a fare that is already priced, and
 * a payment. The shared fields come from createOrder; the stops, fare texts and payment share are
 * laid over them. Amounts arrive in cents and leave in dollars, as numbers or as texts with two
 * decimals. Nothing is priced again here, so the fare must have been made for the same stops and
 * the same choice of return.
 */
import type { Customer } from '../features/auth.ts'
import { toDollars } from './bill.ts'
import { toText, type ErrandFare } from './errand_fare.ts'
import { deduct, type Payment } from './market_order.ts'
import { createOrder, createPayments, type Order, type Stop } from './order.ts'

/** What the app sends to ask for a courier; the first stop stands outside of the others. */
export interface ErrandRequest {
  /**
   * Serves twice: as the notes of the first stop and as the driver notes of the whole order.
   */
  details: string
  from_address: string
  from_latitude: number
  from_longitude: number
  deliveries: Pick<Stop, 'address' | 'latitude' | 'longitude' | 'notes'>[]
  vehicle_type: string
  /**
   * Booleans and numbers are both accepted, but the order stores 1 or 0.
   */
  is_immediate: boolean | 0 | 1
  /**
   * Counts only for a scheduled errand; an immediate one takes its creation time.
   */
  delivery_time: string
  is_oneway: boolean | 0 | 1
  images: string[]
  is_corporate: 0 | 1
  category: string
  additionalInformation?: object
}

/** A courier's way from door to door. */
export function createErrand(
  customer: Customer,
  request: ErrandRequest,
  fare: ErrandFare,
  payment: Exclude<Payment, { yappy: object }>,
  at = new Date(),
) {
  // Yappy is excluded by the type, so no card means that the company pays.
  const card = 'card' in payment ? payment.card : undefined
  const base = createOrder('courier', customer, at)
  if (!request.is_immediate) base.order_status = 'scheduled'
  const { from_address, from_latitude, from_longitude, details } = request
  const start = { address: from_address, latitude: from_latitude, longitude: from_longitude, notes: details }
  // A return trip ends at the start again, without its notes: two deliveries make four stops with
  // the return and three without.
  const stops = [start, ...request.deliveries, ...(request.is_oneway ? [] : [{ ...start, notes: '' }])]
  return {
    ...base,
    from_address,
    from_latitude,
    from_longitude,
    images: request.images,
    delivery_notes: '',
    driver_notes: details,
    amount: toDollars(fare.total),
    subtotal: toDollars(fare.subtotal),
    tax: toDollars(fare.taxes),
    payment_mode: card ? 'NMI' : 'CORPORATE',
    deliveries: stops.map((stop) => ({
      ...stop,
      images: [] as string[],
      signatures: [],
      receipt: [],
      state: '' as const,
    })),
    order_details: {
      vehicle_type: { id: fare.vehicle._id, name: fare.vehicle.name, keyword: fare.vehicle.name },
      is_immediate: request.is_immediate ? 1 : 0,
      is_oneway: request.is_oneway ? 1 : 0,
      is_corporate: request.is_corporate,
      delivery_time: request.is_immediate ? base.created_at : request.delivery_time,
      category: request.category,
      client_payment_method: card,
      payments: createPayments(),
      request_metadata: { platform: 'mobile' },
    },
    additional_info: {
      ...request.additionalInformation,
      total: toDollars(fare.total),
      subtotal: toDollars(fare.subtotal),
      taxes: toDollars(fare.taxes),
      base_fare: toText(fare.base),
      additional_distance: toText(fare.distance),
      additional_point: toText(fare.doors),
      return_fare: toText(fare.way_back),
      time_fare: toText(fare.time),
      wait_time_fare: toText(0),
      taxes_fare: toText(fare.taxes),
      total_duration: String(fare.minutes),
      total_distance: fare.kilometres.toFixed(2),
      delivery_charge_breakdown: { total: toDollars(fare.total) },
      payment_deduction: deduct(fare.total, payment),
    },
  } satisfies Order
}
