import type { BrowserContext, Page } from 'playwright-core'
import type { PlayedOrder } from '../backend/control'
import type { Point } from '../backend/data/places'
import type { Order, Status } from '../backend/orders/order'
import type { PlayedAnswer, ReceivedRequest } from '../backend/world'

/** Steers the stand-in backend for the phone that shows this page; other tests don't notice. */
export function standIn(page: Page) {
  const { request } = page.context()
  const post = (path: string, data?: object) => request.post(`/stand-in/${path}`, { data })
  const get = async (path: string) => (await request.get(`/stand-in/${path}`)).json() as Promise<unknown>

  return {
    /** Changes coming answers: `answer('GET /customer/auth/v3/api/user', { times: 1, status: 500 })`. */
    answer: (path: string, how: Omit<PlayedAnswer, 'path'>) => post('answer', { path, ...how }),
    /** Sends an event over the live connection, to all or to a room such as "customers/<id>". */
    emit: (event: string, payload: unknown, room?: string) => post('emit', { event, payload, room }),
    /** Has a customer place an order; tests move it on themselves. */
    placeOrder: async (order: PlayedOrder = {}) => (await post('orders', order)).json() as Promise<Order>,
    /** Brings an order to its next or any other status, and tells its customer. */
    moveOrder: ({ _id }: Order, status?: Status) => post(`orders/${_id}`, { status }),
    /** Puts the courier of an order somewhere, where he stays, or loses him. Until then he drives by himself. */
    putCourier: ({ _id }: Order, point?: Point) => post(`orders/${_id}/courier`, { point }),
    /** What the app has sent so far to paths that hold this text. */
    requests: async (path = '') =>
      ((await get('requests')) as ReceivedRequest[]).filter((received) =>
        `${received.method} ${received.path}`.includes(path),
      ),
    /** The last code that was sent to a customer who signs in. */
    code: () => get('code') as Promise<string>,
    /** The last code that the members' club has sent. */
    clubCode: () => get('club_code') as Promise<string>,
    /** Lets the session's token run out; it can still be renewed. */
    expireTokens: () => post('expire'),
    reset: () => post('reset'),
  }
}

/** Gives a browser a backend of its own. */
export const ownStandIn = (context: BrowserContext, baseURL: string) =>
  context.addCookies([{ name: 'stand-in', value: crypto.randomUUID(), url: baseURL }])
