import { ana, findCustomer } from '../features/auth.ts'
import { refuse } from '../routes.ts'
import { emit } from '../socket.ts'
import { perWorld, type World } from '../world.ts'
import { pastOrders, runningOrders } from './known_orders.ts'
import { enter, isUnpaid, journey, type Order, type Status } from './order.ts'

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
  if (world.name) return
  const status = order.order_status
  const waitsForPayment = isUnpaid(order)
  const next = waitsForPayment ? 'cancelled' : journey[journey.indexOf(status) + 1]
  if (!next) return
  const step = () => {
    if (order.order_status !== status) return // somebody was faster
    if (waitsForPayment) order.order_details.cancelled_reason = 'time to make payment over'
    moveOrder(world, order, next)
  }
  setTimeout(step, waitsForPayment ? paymentMs : stepMs).unref()
}

/** What the customer is told at each change. */
const news: Partial<Record<Status, [title: string, body: string]>> = {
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

/** Brings an order to its next or any other status and tells its customer. */
export function moveOrder(world: World, order: Order, status = journey[journey.indexOf(order.order_status) + 1]) {
  if (!status) return
  enter(order, status)
  const [title, body] = news[status] ?? []
  const texts = title && {
    title,
    body: body?.replace('{seller}', sellerOf(order)).replace('{courier}', courierOf(order)),
  }
  emit(world, 'notifications', { message: { order, notification: texts } }, `customers/${order.user._id}`)
  letPass(world, order)
}

const sellerOf = ({ merchant }: Order) => merchant?.name ?? 'ZUVI'

const courierOf = ({ order_details }: Order) => order_details.fleet?.first_name ?? 'Tu repartidor'
