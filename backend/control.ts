import type { Point } from './data/places.ts'
import { ana, expireTokens, findCustomer, pendingCode } from './features/auth.ts'
import { clubCode } from './features/club.ts'
import { createKnownOrder } from './orders/known_orders.ts'
import type { Status } from './orders/order.ts'
import { findOrder, moveOrder, placeOrder } from './orders/orders.ts'
import { putCouriers } from './orders/ride.ts'
import { refuse, type Request, type Routes } from './routes.ts'
import { emit } from './socket.ts'
import { resetWorld, type PlayedAnswer } from './world.ts'

/** An order that a test places, written as in `data/past_orders.txt`. */
export interface PlayedOrder {
  /** Whose it is. */
  phone?: string
  shop?: string
  goods?: string
  /** The end of a card's number, or "yappy". */
  paid?: string
}

/** How tests steer the stand-in; `e2e/stand_in.ts` is their side of it. */
export const control: Routes = {
  'POST /stand-in/answer': ({ world, body }: Request<PlayedAnswer>) => void world.answers.unshift(body),

  'POST /stand-in/emit': ({ world, body }: Request<{ event: string; payload: unknown; room?: string }>) =>
    emit(world, body.event, body.payload, body.room),

  'POST /stand-in/orders': ({ world, body }: Request<PlayedOrder>) => {
    const { phone = ana, shop = 'burger-del-barrio', goods = 'Doble del barrio; Papas fritas', paid = '4815' } = body
    const customer = findCustomer(world, phone) ?? refuse(404, { message: 'Customer not found' })
    return placeOrder(world, createKnownOrder(customer, shop, goods, paid, new Date()))
  },

  'POST /stand-in/orders/:id': ({ world, params, body }: Request<{ status?: Status }>) =>
    moveOrder(world, findOrder(world, params['id']), body.status),

  'POST /stand-in/orders/:id/courier': ({ world, params, body }: Request<{ point?: Point }>) =>
    void putCouriers(world).set(findOrder(world, params['id']).fleet_id, body.point),

  'POST /stand-in/expire': ({ world }) => expireTokens(world),

  'POST /stand-in/reset': ({ world }) => void resetWorld(world),

  'GET /stand-in/requests': ({ world }) => world.received,

  'GET /stand-in/code': ({ world }) => pendingCode(world),

  'GET /stand-in/club_code': ({ world }) => clubCode(world),
}
