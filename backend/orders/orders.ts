import { ana, customerOf, findCustomer } from '../features/auth.ts'
import { cashOf } from '../features/wallet.ts'
import { push } from '../push.ts'
import { refuse, type Request } from '../routes.ts'
import { emit } from '../socket.ts'
import { perWorld, type World } from '../world.ts'
import { pastOrders, runningOrders } from './known_orders.ts'
import { enter, isUnderWay, isUnpaid, journey, reach, type Order, type Status } from './order.ts'
import { legOf } from './ride.ts'

/** All orders of a world, whoever placed them. Tests place those that they follow. */
const orders = perWorld((world): Order[] => {
  const past = pastOrders((phone) => findCustomer(world, phone)!)
  const running = world.name ? [] : runningOrders(findCustomer(world, ana)!)
  for (const order of running) letPass(world, order)
  return [...past, ...running]
})

export const ordersOf = (world: World, customer: { _id: string }) =>
  orders(world).filter(({ user }) => user._id === customer._id)

export const findOrder = (world: World, id?: string) =>
  orders(world).find(({ _id }) => _id === id) ?? refuse(404, { message: 'Order not found' })

/** An order of the customer who asks. Each generation of the service knows its own alone, and the older one all errands. */
export const findOwnOrder = (
  { world, session }: Pick<Request, 'world' | 'session'>,
  generation: string | undefined,
  isMeant: (order: Order) => boolean,
) =>
  ordersOf(world, customerOf(session)).find(
    (order) => (order.metadata?.api_version ?? 'v2') === generation && isMeant(order),
  ) ?? refuse(404, { message: 'Order not found' })

/** The order that a courier is bringing, by the number of the ride. */
export const findRide = (world: World, id?: string) =>
  orders(world).find((order) => order.fleet_id === id && isUnderWay(order))

/** Takes an order in, whoever made it up. */
export function placeOrder(world: World, order: Order) {
  orders(world).push(order)
  letPass(world, order)
  return order
}

const stepMs = 20_000
const paymentMs = 5 * 60_000

/** Orders of people move on by themselves, until Yappy has waited long enough. */
function letPass(world: World, order: Order) {
  if (world.name || !isUnderWay(order)) return
  const { updated_at } = order
  const step = () => {
    if (order.updated_at !== updated_at) return // somebody was faster
    if (!isUnpaid(order)) return moveOrder(world, order)
    order.order_details.cancelled_reason = 'time to make payment over'
    moveOrder(world, order, 'cancelled')
  }
  setTimeout(step, timeIn(order)).unref()
}

/** How long an order stays as it is. */
function timeIn(order: Order) {
  if (isUnpaid(order)) return paymentMs
  if (order.order_status === 'dispatched') return legOf(order).ms
  if (order.order_status !== 'scheduled') return stepMs
  const longest = 2 ** 31 - 1
  return Math.min(longest, Date.parse(order.order_details.delivery_time) - Date.now())
}

/** What the customer is told at each change. */
const news: Record<Status, [title: string, text: string]> = {
  pending: ['Esperamos tu pago', 'Confírmalo en Yappy.'],
  scheduled: ['Orden programada', 'Vamos a la hora que elegiste.'],
  new: ['Recibimos tu orden', 'Esperamos que {seller} la confirme.'],
  accepted: ['Orden confirmada', '{seller} ya está en eso.'],
  assigned: ['Ya tienes repartidor', '{courier} va por tu orden.'],
  pickup_arrived: ['Recogiendo tu orden', '{courier} ya llegó por ella.'],
  dispatched: ['Tu orden va en camino', '{courier} va hacia ti.'],
  delivered: ['¡Tu orden llegó!', 'Que la disfrutes.'],
  cancelled: ['Orden cancelada', 'No pudimos completarla.'],
  cancelled_by_merchant: ['Orden cancelada', '{seller} no pudo tomarla.'],
  cancelled_by_customer: ['Orden cancelada', 'La cancelamos, como pediste.'],
  rejected: ['Orden cancelada', '{seller} no pudo tomarla.'],
}

/** Brings an order to its next or any other status, an errand also from door to door, and tells its customer. */
export function moveOrder(world: World, order: Order, status?: Status) {
  const doors = order.deliveries.filter(({ state }) => !state)
  const isBetween = !status && order.order_status === 'dispatched' && doors.length > 1
  const next =
    status ?? (order.order_status === 'scheduled' ? 'accepted' : journey[journey.indexOf(order.order_status) + 1])
  if (isBetween) reach(order, doors[0]!)
  else if (next) {
    if (isUnderWay(order) && !journey.includes(next)) giveBack(world, order)
    enter(order, next)
  }
  tell(
    world,
    order,
    isBetween ? ['Tu mandado avanza', `{courier} ya pasó por ${doors[0]!.address}.`] : news[order.order_status],
  )
  letPass(world, order)
}

/** Tells the customer over the live connection and by a push message, of which the app takes one. */
function tell(world: World, order: Order, [title, text]: [title: string, text: string]) {
  const { _id, type, order_status, user, merchant, metadata, order_details } = order
  const body = text
    .replace('{seller}', merchant?.name ?? 'Zuvi')
    .replace('{courier}', order_details.fleet?.first_name ?? 'Tu repartidor')
  emit(world, 'notifications', { message: { order, notification: { title, body } } }, `customers/${user._id}`)
  const payload = { _id, type, order_status, api_version: metadata?.api_version }
  push(world, { customer: user._id, message: { title, message: body, data: JSON.stringify({ payload }) } })
}

/** The bank lets go of its part by itself. */
function giveBack(world: World, { user, phone, additional_info: { payment_deduction: paid } }: Order) {
  cashOf(world, { ...user, phone }).amount += paid?.wallet_deduction ?? 0
}
