import { select } from '../filter.ts'
import { isUnderWay, isUnpaid, type Order } from '../orders/order.ts'
import { findRide, moveOrder, ordersOf } from '../orders/orders.ts'
import { positionOf } from '../orders/ride.ts'
import { refuse, type Request, type Routes } from '../routes.ts'
import { customerOf } from './auth.ts'

const v2 = '/customer/order/v2/api'
const v3 = '/customer/order/v3/api'

export const orders: Routes = {
  [`GET ${v2}/orders/:id`]: sendOrder,
  [`GET ${v3}/orders/:id`]: sendOrder,

  [`GET ${v3}/orders`]: ({ world, session, filter }) => select(ordersOf(world, customerOf(session)), filter),

  'GET /customer/transport/v2/api/fleet_position/:id': ({ world, params }) => {
    const order = findRide(world, params['id'])
    const point = order && positionOf(world, order)
    return { data: point ? [{ latitude: point.lat, longitude: point.lng }] : [] }
  },

  [`GET ${v2}/order/cancel/reasons`]: () => [
    'Me equivoqué en la dirección',
    'Quiero cambiar algo de mi orden',
    'Está tardando mucho en confirmarse',
    'Quiero pagar de otra forma',
    'Ya no la necesito',
    'Otros',
  ],

  [`PATCH ${v3}/order/cancel`]: ({ world, session, body }: Request<{ order_id: string }>) =>
    cancel(world, session, ({ _id }) => _id === body.order_id),

  [`PUT ${v2}/order/cancel/courier/:id`]: ({ world, session, params }) =>
    cancel(world, session, ({ order_id }) => order_id === params['id']),

  [`PUT ${v2}/order/cancel/:type/:id`]: ({ world, session, params }) =>
    cancel(world, session, ({ external_order_id }) => external_order_id === params['id']),

  [`PUT ${v2}/order/cancel/reasons/:type/:id`]: takeReason,
  [`PUT ${v3}/order/cancel/reasons/:type/:id`]: takeReason,
}

function sendOrder({ world, session, params }: Request) {
  return ordersOf(world, customerOf(session)).find(({ _id }) => _id === params['id'])
}

/** Customers can cancel until the shop has confirmed, an errand until the courier is there. */
function cancel(world: Request['world'], session: Request['session'], isMeant: (order: Order) => boolean) {
  const order = ordersOf(world, customerOf(session)).find(isMeant) ?? refuse(404, { message: 'Order not found' })
  const isEarly = order.type === 'courier' ? !order.timetable.pickup_arrived : !order.timetable.accepted
  if (!isUnderWay(order) || !isEarly)
    refuse(400, {
      message: 'error cancelling order',
      errorCodes: ['invalid order status for cancellation', 'invalidOrderStatus'],
    })
  order.order_details.cancelled_reason = isUnpaid(order) ? 'payment cancellation callback' : 'cancelled_by_customer'
  moveOrder(world, order, 'cancelled_by_customer')
}

function takeReason({ world, session, params, body }: Request<{ reasons: string }>) {
  const order = ordersOf(world, customerOf(session)).find((one) => one.external_order_id === params['id'])
  if (!order) refuse(404, { message: 'Order not found' })
  order.order_details.cancelled_reason = body.reasons
}
