import { refusals, refusedByBank } from '../data/refusals.ts'
import type { Customer } from '../features/auth.ts'
import { cardsOf, cashOf, refusalOf } from '../features/wallet.ts'
import { refuse } from '../routes.ts'
import type { World } from '../world.ts'
import { toCents, toDollars } from './bill.ts'
import { debtOf, olderDebts } from './debts.ts'
import { isUnderWay, type Order } from './order.ts'
import { ordersOf } from './orders.ts'

/** Charges so many cents to a card, after what the customer has left with the service. */
export function chargeCard(world: World, customer: Customer, id: string | undefined, total: number) {
  const card = cardsOf(world, customer).find(({ _id, client_id }) => _id === id || client_id === id)
  if (!card) refuse(400, { message: 'error creating order', errorCodes: ['Please choose a card'] })
  const refusal = refusalOf(card)
  // The older generation knows the card by another id, and banks by one answer.
  if (refusal) refuse(400, card.client_id === id ? refusals['#fondos'] : refusedByBank(refusal))
  const balance = cashOf(world, customer)
  const cash = Math.min(toCents(balance.amount), total)
  balance.amount = toDollars(toCents(balance.amount) - cash)
  return { card, cash }
}

export function checkCompany({ settings }: Customer) {
  if (!settings.is_corporate) refuse(400, refusals['#sin-empresa'])
}

/** Whoever owes something pays that first. */
export function checkDebt(world: World, customer: Customer) {
  const debt = debtOf(world, customer) + (olderDebts(world).get(customer.phone) ?? 0)
  if (debt)
    refuse(400, { ...refusals['#deuda'], errorCodes: ['customerHasDebtInZuvi', `user_debt: ${toDollars(debt)}`] })
}

/** Asks before a customer gets the same twice. */
export function refuseTwin(world: World, customer: Customer, isSame: (order: Order) => boolean) {
  const twin = ordersOf(world, customer).find((order) => isUnderWay(order) && isSame(order))
  if (twin) refuse(400, { ...refusals['#repetida'], errorCodes: ['orderDuplicated', `orderId: ${twin.order_id}`] })
}
