import { select } from '../filter.ts'
import { ordersOf } from '../orders/orders.ts'
import type { Request, Routes } from '../routes.ts'
import { customerOf } from './auth.ts'

export const orderServices = ['/customer/order/v2/api', '/customer/order/v3/api']

const sendOrder = ({ world, session, params }: Request) =>
  ordersOf(world, customerOf(session)).find(({ _id }) => _id === params['id'])

export const orders: Routes = {
  ...Object.fromEntries(orderServices.map((service) => [`GET ${service}/orders/:id`, sendOrder])),

  'GET /customer/order/v3/api/orders': ({ world, session, filter }) =>
    select(ordersOf(world, customerOf(session)), filter),
}
