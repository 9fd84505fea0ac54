/*
 * Lets customers read their orders, follow a ride, cancel, and say why. Except for the list and
 * the ride, the routes find an order through findOwnOrder, with the generation of the API and a
 * test for the id, since the routes go by different ids. Cancelling notes a reason of its own and
 * then moves the order; a reason that the customer sends replaces the noted one.
 */
import { select } from '../filter.ts'
import { isUnderWay, isUnpaid, type Order } from '../orders/order.ts'
import { findOwnOrder, findRide, moveOrder, ordersOf } from '../orders/orders.ts'
import { positionOf } from '../orders/ride.ts'
import { refuse, type Request, type Routes } from '../routes.ts'
import { customerOf } from './auth.ts'

const v2 = '/customer/order/v2/api'
const v3 = '/customer/order/v3/api'

export const orders: Routes = {
  'GET /customer/order/:generation/api/orders/:id': (request) =>
    findOwnOrder(request, request.params['generation'], ({ _id }) => _id === request.params['id']),

  [`GET ${v3}/orders`]: ({ world, session, filter }) => select(ordersOf(world, customerOf(session)), filter),

  'GET /customer/transport/v2/api/fleet_position/:id': ({ world, params }) => {
    const order = findRide(world, params['id'])
    // A ride that isn't found and one without a position both give an empty list, not an error.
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

  [`PATCH ${v3}/order/cancel`]: (request: Request<{ order_id: string }>) =>
    cancel(request, 'v3', ({ _id }) => _id === request.body.order_id),

  // A path for a courier fits the pattern of the next route too, but here the id is an order_id
  // and there an external_order_id.
  [`PUT ${v2}/order/cancel/courier/:id`]: (request) =>
    cancel(request, 'v2', ({ order_id }) => order_id === request.params['id']),

  [`PUT ${v2}/order/cancel/:type/:id`]: (request) =>
    cancel(request, 'v2', ({ external_order_id }) => external_order_id === request.params['id']),

  'PUT /customer/order/:generation/api/order/cancel/reasons/:type/:id': takeReason,
}

/** Customers can cancel until the shop has confirmed, an errand until the courier is there. */
function cancel(request: Pick<Request, 'world' | 'session'>, generation: string, isMeant: (order: Order) => boolean) {
  const order = findOwnOrder(request, generation, isMeant)
  // The times in the timetable decide: an errand is early while pickup_arrived is unset, any other
  // order while accepted is.
  const isEarly = order.type === 'courier' ? !order.timetable.pickup_arrived : !order.timetable.accepted
  // Being early isn't enough, as an order that has already ended may never have been accepted.
  if (!isUnderWay(order) || !isEarly)
    refuse(400, {
      message: 'error cancelling order',
      errorCodes: ['invalid order status for cancellation', 'invalidOrderStatus'],
    })
  // The reason is set before the order is moved, so that isUnpaid still judges the state in which
  // the customer cancelled.
  order.order_details.cancelled_reason = isUnpaid(order) ? 'payment cancellation callback' : 'cancelled_by_customer'
  moveOrder(request.world, order, 'cancelled_by_customer')
}

function takeReason(request: Request<{ reasons: string }>) {
  const { generation, id } = request.params
  // The id in this path is the external one, whatever the type in the path says.
  const order = findOwnOrder(request, generation, ({ external_order_id }) => external_order_id === id)
  order.order_details.cancelled_reason = request.body.reasons
}
