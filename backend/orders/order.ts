import type { Card } from '../data/cards.ts'
import { pictureUrl } from '../data/catalogue.ts'
import { couriers } from '../data/couriers.ts'
import type { Customer } from '../features/auth.ts'
import { newId } from '../random.ts'
import type { describeCharges } from './fare.ts'

/** An order as the service keeps and sends it. What only the app reads is not named here. */
export interface Order {
  _id: string
  type: 'merchant' | 'yappy' | 'pre-order' | 'courier'
  order_status: Status
  order_id: string
  external_order_id: string
  user: { _id: string; first_name: string; last_name: string }
  phone: string
  created_at: string
  updated_at: string
  timetable: Partial<Record<Status, { user_id: string; timestamp: number; timestamps: number }>>
  /** The courier, once there is one. */
  fleet_id: string
  metadata?: { api_version: string }
  merchant?: { _id: string; name: string }
  items?: { _id: string; quantity: number }[]
  pending_payments: PendingPayment[]
  /** Where the courier goes, from the pick-up on. */
  deliveries: Stop[]
  order_details: {
    is_immediate: 0 | 1
    is_corporate: 0 | 1
    delivery_time: string
    client_payment_method?: Card
    cancelled_reason?: string
    fleet?: (typeof couriers)[number] & { fleet_id: number }
    /** The page on which Yappy takes the payment. */
    callback_url?: string
    payments: {
      initial_payment: { payment_status: PaymentStatus }
      pending_payments_settled: SettledPayment[]
    }
    [detail: string]: unknown
  }
  amount: number
  additional_info: {
    total: number
    tip?: number
    debt?: number
    delivery_charge_breakdown: { total: number; [fare: string]: number }
    charges_details?: ReturnType<typeof describeCharges>
    payment_deduction?: { credit_card_deduction?: number; wallet_deduction?: number; yappy_deduction?: number }
    [detail: string]: unknown
  }
  [field: string]: unknown
}

export interface Stop {
  address: string
  latitude: number
  longitude: number
  notes: string
  images: string[]
  state: '' | 'pickupsuccessful' | 'deliverysuccessful'
}

/** What is still owed for an order that is over. */
export interface PendingPayment {
  _id: string
  amount: number
  status: 'pending' | 'settled'
  generated_by: 'order_adjustment' | 'order_debt'
}

interface SettledPayment {
  pending_payment_id: string
  amount: number
  payment_status: PaymentStatus
  client_payment_method: Card
}

type PaymentStatus = 'pending' | 'captured' | 'voided' | 'canceled'

export type Status =
  | 'new'
  | 'pending'
  | 'scheduled'
  | 'accepted'
  | 'assigned'
  | 'pickup_arrived'
  | 'dispatched'
  | 'delivered'
  | 'cancelled'
  | 'cancelled_by_merchant'
  | 'cancelled_by_customer'
  | 'rejected'

/** An order is charged when it is placed; Yappy waits for its customer. */
export const createPayments = (isPaid = true): Order['order_details']['payments'] => ({
  initial_payment: { payment_status: isPaid ? 'captured' : 'pending' },
  pending_payments_settled: [],
})

/** An attempt to collect what was still owed. */
export const createSettlement = (
  pending_payment_id: string,
  amount: number,
  payment_status: PaymentStatus,
  card: Card,
): SettledPayment => ({ pending_payment_id, amount, payment_status, client_payment_method: structuredClone(card) })

let lastNumber = 48_000

/** What orders of every kind have in common. */
export function createOrder<Type extends Order['type']>(
  type: Type,
  { _id, first_name, last_name, phone }: Customer,
  at: Date,
) {
  const number = (lastNumber += 17)
  const user = { _id, first_name, last_name }
  return {
    _id: newId(),
    type,
    order_status: 'new' as Status,
    order_id: String(number),
    external_order_id: String(900_000 + number),
    user,
    phone,
    created_at: at.toISOString(),
    updated_at: at.toISOString(),
    timetable: { new: momentOf(user, at) } as Order['timetable'],
    pending_payments: [] as PendingPayment[],
    fleet_id: '',
  }
}

/** What an order goes through when all is well. */
export const journey: Status[] = ['new', 'accepted', 'assigned', 'pickup_arrived', 'dispatched', 'delivered']

/** Puts an order into a status, through those that come before it, and notes when. */
export function enter(order: Order, status: Status, at = new Date()) {
  const skipped = journey.slice(journey.indexOf(order.order_status) + 1, Math.max(0, journey.indexOf(status)))
  for (const step of [...skipped, status]) order.timetable[step] = momentOf(order.user, at)
  order.order_status = status
  order.updated_at = at.toISOString()
  const isWell = journey.includes(status)
  if (isUnpaid(order)) {
    order.order_details.payments.initial_payment.payment_status = isWell ? 'captured' : 'canceled'
    order['payment_status'] = isWell ? 'processed' : 'canceled'
  }
  if (order.timetable.assigned) assignCourier(order)
  if (order.timetable.dispatched) tickOff(order, order.deliveries[0])
  if (status === 'delivered') for (const stop of order.deliveries) tickOff(order, stop)
}

function assignCourier(order: Order) {
  if (order.fleet_id) return
  // Every ride has a number of its own, by which its position is asked for.
  const fleet_id = Number(order.order_id)
  order.order_details.fleet = { ...couriers[fleet_id % couriers.length]!, fleet_id }
  order.fleet_id = String(fleet_id)
}

/** Has the courier reach a stop of the way. */
export function reach(order: Order, stop: Stop) {
  tickOff(order, stop)
  order.updated_at = new Date().toISOString()
}

/** Notes that the courier has been at a stop, with the photo taken there. */
function tickOff(order: Order, stop?: Stop) {
  if (!stop || stop.state) return
  const isPickup = stop === order.deliveries[0]
  stop.state = isPickup ? 'pickupsuccessful' : 'deliverysuccessful'
  stop.images.push(pictureUrl(`photo/${photoOf(order, isPickup)}.webp`))
}

function photoOf({ type, driver_notes }: Order, isPickup: boolean) {
  if (type !== 'courier') return isPickup ? 'mostrador' : 'puerta'
  const thing = /ropa/i.test(String(driver_notes)) ? 'ropa' : 'sobre'
  return isPickup ? thing : `puerta-${thing}`
}

export const isUnderWay = ({ order_status }: Order) =>
  ['pending', 'scheduled'].includes(order_status) || (order_status !== 'delivered' && journey.includes(order_status))

/** Whether Yappy still waits for the customer. */
export const isUnpaid = ({ order_details }: Order) =>
  order_details.payments.initial_payment.payment_status === 'pending'

function momentOf({ _id }: Order['user'], at: Date) {
  const seconds = Math.floor(at.getTime() / 1000)
  return { user_id: _id, timestamp: seconds, timestamps: seconds }
}
