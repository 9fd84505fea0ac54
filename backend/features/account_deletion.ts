/*
 * Lets customers delete their own account and offers them reasons to choose from. The deletion
 * compares the id in the path with the session's customer, asks obstacleOf for the first thing
 * that stands in the way, and only then calls forgetCustomer, so a refused request changes
 * nothing.
 */
import { debtOf, olderDebts } from '../orders/debts.ts'
import { isUnderWay } from '../orders/order.ts'
import { ordersOf } from '../orders/orders.ts'
import { refuse, type Routes } from '../routes.ts'
import type { World } from '../world.ts'
import { customerOf, forgetCustomer, type Customer } from './auth.ts'

const reasons = [
  'Ya no uso la app',
  'Recibo demasiados mensajes',
  'Tuve problemas con mis órdenes',
  'Los precios me parecen altos',
  'Voy a abrir otra cuenta',
  'Otros',
]

/** Deletes accounts that nothing stands in the way of. */
export const accountDeletion: Routes = {
  'GET /configurations/v2/api/settings/configurations/customer/customer_user_delete_reasons': () => reasons,

  'PATCH /customer/auth/v3/api/customer-user/:id/delete': ({ world, session, params }) => {
    const customer = customerOf(session)
    if (customer._id !== params['id']) refuse(403, { message: 'Forbidden' })
    const obstacle = obstacleOf(world, customer)
    if (obstacle)
      refuse(400, { message: 'The user can not be deleted', errorCodes: [`Unable-to-delete-a-user-${obstacle}`] })
    forgetCustomer(world, customer)
    return 'User deleted'
  },
}

/**
 * Gives the ending of the error code, or undefined when the account can go. The order counts: a
 * customer with both a debt and an order under way hears only of the debt.
 */
function obstacleOf(world: World, customer: Customer): string | undefined {
  if (olderDebts(world).get(customer.phone)) return 'with-debt'
  if (debtOf(world, customer)) return 'with-zuvi-debt'
  if (customer.settings.is_corporate) return 'associated-with-a-corporate-account'
  return ordersOf(world, customer).some(isUnderWay) ? 'with-order-in-progress' : undefined
}
