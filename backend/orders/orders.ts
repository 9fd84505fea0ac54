import { ana, findCustomer } from '../features/auth.ts'
import { refuse } from '../routes.ts'
import { emit } from '../socket.ts'
import { perWorld, type World } from '../world.ts'
import { pastOrders, runningOrders } from './known_orders.ts'
import { enter, journey, type Order, type Status } from './order.ts'

/** All orders of a world, whoever placed them. Tests place those that they follow. */
const orders = perWorld((world): Order[] => {
  const customer = findCustomer(world, ana)!
  const past = pastOrders(customer)
  const running = world.name ? [] : runningOrders(customer)
  for (const order of running) letPass(world, order)
  return [...past, ...running]
})

export const ordersOf = (world: World, customer: { _id: string }) =>
  orders(world).filter(({ user }) => user._id === customer._id)

export const findOrder = (world: World, id?: string) =>
  orders(world).find(({ _id }) => _id === id) ?? refuse(404, { message: 'Order not found' })

/** Takes an order in, whoever made it up. For people it then moves on by itself. */
export function placeOrder(world: World, order: Order) {
  orders(world).push(order)
  if (!world.name) letPass(world, order)
  return order
}

const stepMs = 20_000

function letPass(world: World, order: Order) {
  const status = order.order_status
  const next = journey[journey.indexOf(status) + 1]
  if (!next || status === 'pending') return
  const step = () => {
    if (order.order_status !== status) return // somebody was faster
    moveOrder(world, order)
    letPass(world, order)
  }
  setTimeout(step, stepMs).unref()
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
}

const sellerOf = ({ merchant }: Order) => merchant?.name ?? 'ZUVI'

const courierOf = ({ order_details }: Order) => order_details.fleet?.first_name ?? 'Tu repartidor'
