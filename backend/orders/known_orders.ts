/*
 * Makes the orders that known customers already have, partly from a text file and partly from
 * errands written out below. Each line is split, its goods are looked up in the shop's menu and
 * billed like a real cart, and the new order is then walked through its statuses with times in the
 * past. Debts and adjustments are laid over the finished order. Because menus and prices are read
 * afresh, the text must name goods, shops and options exactly as the data does.
 */
import { readFileSync } from 'node:fs'
import { knownCards } from '../data/cards.ts'
import { pictureUrl } from '../data/catalogue.ts'
import { offersOf, optionsOf, type Offer } from '../data/menus.ts'
import { shops } from '../data/shops.ts'
import { favourites } from '../features/addresses.ts'
import { ana, type Customer } from '../features/auth.ts'
import { newId } from '../random.ts'
import { createBill, toCents, toDollars, type CartLine } from './bill.ts'
import { createErrand } from './errand.ts'
import { createErrandFare, vehicles } from './errand_fare.ts'
import { createMarketOrder, type MarketOrder, type Payment } from './market_order.ts'
import { createSettlement, enter, isUnpaid, type Order, type Status } from './order.ts'

const minute = 60_000
const day = 24 * 60 * minute

/** "Days ago | time | shop | goods | paid with | how it ended", the newest first, by the customer's phone. */
const pastLines = readFileSync(new URL('../data/past_orders.txt', import.meta.url), 'utf8')
  .split(/^# /m)
  .slice(1)
  .map((part) => part.trim().split('\n'))

/** What customers have ordered over the last weeks. */
export const pastOrders = (findCustomer: (phone: string) => Customer): Order[] =>
  pastLines.flatMap(([phone = '', ...lines]) => {
    const customer = findCustomer(phone)
    // The moments are worked out first and the orders created after sorting, since createOrder
    // hands out rising numbers as it is called.
    const errands = phone === ana ? pastErrands : []
    // In the order of time, with which their numbers grow.
    return [
      ...errands.map((errand) => ({ at: momentOf(errand.when), create: pastErrand.bind(undefined, customer, errand) })),
      ...lines.map((line) => ({ at: momentOf(line), create: pastOrder.bind(undefined, customer, line) })),
    ]
      .toSorted((a, b) => a.at.getTime() - b.at.getTime())
      .map(({ at, create }) => create(at))
  })

function pastOrder(customer: Customer, line: string, at: Date): Order {
  // The time is skipped because the caller has already turned it into a moment. A line without an
  // ending counts as delivered.
  const [days, , shop = '', goods = '', paid = '', end = 'delivered'] = line.split(' | ')
  const order = createKnownOrder(customer, shop, goods, paid, at)
  // An ending such as "delivered: owes 1.50" splits into the status and a reason, and the reason
  // is then searched for an amount.
  const [status = '', reason = ''] = end.split(': ')
  finish(order, status as Status, at, reason)
  const [, change, dollars] = /^(owes|adjusted by) (.*)$/.exec(reason) ?? []
  // A text that is no number, or zero, becomes undefined, which means that the whole order is
  // owed.
  if (change === 'owes') leaveDebt(order, Number(dollars) || undefined)
  if (change === 'adjusted by') adjust(order, Number(dollars))
  // The older generation once kept them apart.
  return order.type === 'pre-order' && Number(days) > 10 ? { ...order, type: 'yappy' } : order
}

/** Without an amount nothing of the order could be charged. */
function leaveDebt(order: MarketOrder, amount?: number) {
  // The total grows by the owed amount while the card deduction stays: 12.00 owing 1.50 becomes
  // 13.50 with 12.00 charged.
  if (amount) adjust(order, amount)
  const debt = amount ?? order.amount
  // Shared by the debt and the attempt to collect it, so that the two can be matched.
  const _id = newId()
  order.additional_info.debt = debt
  order.pending_payments = [
    { _id, amount: debt, status: 'pending', generated_by: amount ? 'order_adjustment' : 'order_debt' },
  ]
  order.order_details.has_order_adjustment = !!amount
  // With a partial debt the first charge did succeed, so its payment status must stay untouched.
  if (amount) return
  const { payments, client_payment_method: card } = order.order_details
  payments.initial_payment.payment_status = 'voided'
  // The failed attempt is kept beside the debt, which remains pending. A settlement needs a card,
  // so other payments get none.
  if (card) payments.pending_payments_settled = [createSettlement(_id, debt, 'voided', card)]
}

/** Some goods weighed more than ordered, or were missing. */
function adjust(order: MarketOrder, dollars: number) {
  const { additional_info: information } = order
  // Adds in cents, so that repeated changes leave no floating point remainders in the dollars.
  const more = (amount: number) => toDollars(toCents(amount) + toCents(dollars))
  // Has to be saved before the next step overwrites the subtotal.
  information.original_subtotal = information.subtotal
  order.subtotal = information.subtotal = more(information.subtotal)
  order.amount = information.total = more(information.total)
  for (const charge of information.charges_details ?? [])
    if (['subtotal', 'total'].includes(charge.key)) charge.total = more(charge.total)
  const paid = information.payment_deduction
  // Only a reduction changes what the card paid: 12.00 adjusted by -2.00 leaves 10.00. An increase
  // was not part of that charge.
  if (dollars < 0 && paid?.credit_card_deduction) paid.credit_card_deduction = more(paid.credit_card_deduction)
}

/** Reads "days ago | time" in Panama. A time that is still to come today was yesterday. */
function momentOf(when: string) {
  const [days, time] = when.split(' | ')
  // Panama is five hours behind UTC all year, so shifting the clock first gives its date: at 03:00
  // UTC it is still the day before.
  const today = new Date(Date.now() - 5 * 60 * minute).toISOString().slice(0, 10)
  const at = Date.parse(`${today}T${time}:00-05:00`) - Number(days) * day
  // Moments less than an hour old also move back a day, so that the delivery, 37 minutes after the
  // order, does not lie in the future.
  return new Date(at > Date.now() - 60 * minute ? at - day : at)
}

/**
 * Pushes a fresh order to its end. An unpaid Yappy order first enters "new", which captures its
 * payment, unless the reason begins with "time to"; then the cancellation finds it unpaid and
 * cancels the payment.
 */
function finish(order: Order, status: Status, at: Date, reason?: string) {
  const after = (minutes: number) => new Date(at.getTime() + minutes * minute)
  // Who cancels later gets the money back.
  if (isUnpaid(order) && !reason?.startsWith('time to')) enter(order, 'new', after(1))
  // Endings outside of the normal journey fill in no steps between, so no courier is assigned.
  if (status !== 'delivered') {
    order.order_details.cancelled_reason = reason
    return enter(order, status, after(4))
  }
  // Each step is entered by itself to get its own time; going straight to delivered would stamp
  // all skipped steps with one moment.
  enter(order, 'accepted', after(2))
  enter(order, 'assigned', after(9))
  enter(order, 'pickup_arrived', after(16))
  enter(order, 'dispatched', after(21))
  enter(order, 'delivered', after(37))
}

/** Two that are under way when somebody first looks. */
export function runningOrders(customer: Customer): Order[] {
  const ago = (minutes: number) => new Date(Date.now() - minutes * minute)
  const late = createKnownOrder(
    customer,
    'el-muelle',
    'Ceviche mixto; Camarones al ajillo; Pipa fría x2',
    '2093',
    ago(22),
  )
  // Also passes accepted and assigned, at the same moment, and so gives the order its courier.
  enter(late, 'pickup_arrived', ago(1))
  const goods = 'Doble del barrio x2 (Sin cebolla, por favor); Papas fritas; Chicha de maracuyá'
  const early = createKnownOrder(customer, 'burger-del-barrio', goods, '4815', ago(1))
  return [late, early]
}

/** An order of goods that are named as in `past_orders.txt`. */
export function createKnownOrder(customer: Customer, brand: string, goods: string, paid: string, at: Date) {
  const shop = shops.find((candidate) => candidate.brand.key === brand)!
  const [home] = favourites
  const [lat, lng] = home!.location
  // Billed as a repeat order, so a first-order promotion never applies.
  const bill = createBill(shop, readGoods(offersOf(shop), goods), { lat, lng })
  const delivery = {
    address: `${home!.address.split(',')[0]}, ${home!.building_appartment}`,
    point: { lat, lng },
    driverNotes: home!.additional_instructions,
  }
  return createMarketOrder(customer, bill, delivery, readPayment(customer, paid), at)
}

function readPayment({ phone }: Customer, paid: string): Payment {
  const card = knownCards[phone]?.find(({ last_numbers }) => last_numbers === paid)
  if (paid === 'empresa') return { corporate: true }
  // Whatever is neither "empresa" nor the last numbers of one of the customer's cards is taken as
  // Yappy.
  return card ? { card } : { yappy: { returnUrl: 'https://www.zuvi.example/yappy/success/', phone: phone.slice(4) } }
}

/** Reads "Papas fritas x2 (Sin sal); Limonada", and chooses what has to be chosen. */
const readGoods = (offers: Offer[], goods: string): CartLine[] =>
  goods.split('; ').map((text) => {
    // The name matches as little as possible, which leaves "x2" and the brackets to their own
    // groups: "Papas fritas x2 (Sin sal)" gives the name, 2 and "Sin sal". Notes must not contain
    // "; ", which separates goods.
    const [, name, quantity = '1', notes = ''] = /^(.+?)(?: x(\d+))?(?: \((.+)\))?$/.exec(text) ?? []
    const offer = offers.find(({ product }) => product.name === name)
    if (!offer) throw new Error(`Nobody sells "${name}"`)
    // Groups that demand a choice get their first active option; optional groups are left out.
    const customizations = optionsOf(offer)
      .filter(({ lower_limit }) => lower_limit > 0)
      .map(({ _id, items }) => ({
        customization_id: _id,
        options: [{ option_id: items.find(({ active }) => active)!._id }],
      }))
    return { item_id: offer._id, quantity: Number(quantity), notes, customizations }
  })

const [home, work] = favourites.map(({ address, location: [latitude, longitude] }) => ({
  address,
  latitude,
  longitude,
}))
const laundry = { address: 'Lavandería Burbuja, Vía Argentina', latitude: 8.9892, longitude: -79.5296 }
const mother = { address: 'Casa de mamá, Calle 74 Este, San Francisco', latitude: 8.9936, longitude: -79.5056 }

type PastErrand = (typeof pastErrands)[number]

/**
 * The notes of the first stop become the driver notes, and "ropa" in them decides which photos the
 * stops get. They should therefore fit the photo named here.
 */
const pastErrands = [
  {
    when: '3 | 09:18',
    vehicle: 'moto',
    photo: 'ropa',
    isOneway: true,
    stops: [
      { ...home!, notes: 'Recoge en el 12B una bolsa azul con ropa. Está en la puerta.' },
      { ...laundry, notes: 'Deja la bolsa azul y pide la ropa lista de Ana Núñez, recibo 318. Ya está pagada.' },
      { ...mother, notes: 'Entrégale la ropa a Elena, mi mamá.' },
    ],
  },
  {
    when: '12 | 15:40',
    vehicle: 'carro',
    photo: 'sobre',
    isOneway: false,
    stops: [
      { ...work!, notes: 'Pide en recepción el sobre de Ana Núñez.' },
      { ...home!, notes: 'Déjalo con el conserje.' },
    ],
  },
]

function pastErrand(customer: Customer, { vehicle, photo, isOneway, stops }: PastErrand, at: Date): Order {
  const points = stops.map(({ latitude, longitude }) => ({ lat: latitude, lng: longitude }))
  const fare = createErrandFare(
    vehicles.find(({ name }) => name === vehicle)!,
    points,
    isOneway,
  )
  // The request keeps the start apart from the other stops, while the fare above needs them all in
  // order.
  const [start, ...deliveries] = stops
  const request = {
    details: start!.notes,
    from_address: start!.address,
    from_latitude: start!.latitude,
    from_longitude: start!.longitude,
    deliveries,
    vehicle_type: fare.vehicle._id,
    is_immediate: true,
    delivery_time: '',
    is_oneway: isOneway,
    images: [pictureUrl(`photo/${photo}.webp`)],
    is_corporate: 0 as const,
    category: 'lessthan100',
  }
  const order = createErrand(customer, request, fare, { card: knownCards[ana]![0]! }, at)
  finish(order, 'delivered', at)
  return order
}
