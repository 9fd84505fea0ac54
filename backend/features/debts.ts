/*
 * Reports and settles two separate kinds of debt: an older amount kept by phone number, and what
 * is owed on orders. Each has a route that tells the sum and one that settles it, and settling one
 * kind leaves the other alone. Both settlements choose a card with payingCard and look at
 * refusalOf before they change anything.
 */
import { toDollars } from '../orders/bill.ts'
import { debtOf, olderDebts, owedOrders, settleDebt } from '../orders/debts.ts'
import { refuse, type Request, type Routes } from '../routes.ts'
import { customerOf } from './auth.ts'
import { cardsOf, hasPaidAlready, paysInPart, refusalOf } from './wallet.ts'

const account = '/customer/auth/v3/api'

/** The card that pays decides how a settlement ends; `wallet.ts` lists numbers to try. */
export const debts: Routes = {
  [`GET ${account}/customer-user/debt`]: ({ world, session }) => {
    const debt = olderDebts(world).get(customerOf(session).phone) ?? 0
    return { has_debt: debt > 0, user_debt: toDollars(debt) }
  },

  [`GET ${account}/customer-user/zuvi/debt`]: ({ world, session }) => {
    const debt = debtOf(world, customerOf(session))
    return { has_debt: debt > 0, debt: toDollars(debt) }
  },

  [`PUT ${account}/user/settle_debt`]: ({ world, session }) => {
    // No card is named here, so the default one pays. If it is refused, the entry for the phone
    // number stays.
    if (refusalOf(payingCard({ world, session }))) refuse(402, { message: 'The payment was refused' })
    olderDebts(world).delete(customerOf(session).phone)
    return 'Debt settled'
  },

  'PATCH /customer/payment/v3/api/settle_debt': ({
    world,
    session,
    body,
  }: Request<{ order_id?: string; payment_method?: string } | undefined>) => {
    const card = payingCard({ world, session }, body?.payment_method)
    // Without an order_id each order is compared with its own _id, so all of them stay.
    const owed = owedOrders(world, customerOf(session)).filter(({ _id }) => _id === (body?.order_id ?? _id))
    const refusal = refusalOf(card)
    // The refusal is returned as a normal answer with an error in it, unlike in the route above.
    // If nothing is owed, the card's refusal doesn't matter and the message below is sent.
    if (refusal && owed.length) return { error: [explain(refusal)] }

    // A card that pays in part settles just the first order. Of three owed, one ends up in settled
    // and two in pending with code 51; if only one is owed, it counts as paid in full.
    const paid = paysInPart(card) ? owed.slice(0, 1) : owed
    for (const order of paid) settleDebt(order, card)
    // For a card that has paid already, the orders were settled in the loop above; only the answer
    // differs.
    if (!owed.length || hasPaidAlready(card)) return { message: 'The debt was already paid' }
    if (paid.length === owed.length) return undefined
    const pending = owed.slice(1).map(({ _id }) => ({ order_id: _id, error: [explain(noFunds)] }))
    return { settled: paid.map(({ _id }) => ({ order_id: _id })), pending }
  },
}

const noFunds = { provider: 'banco_uno', code: '51' }

const explain = ({ provider, code }: typeof noFunds) => ({
  error: { providersResponses: [{ provider, response: { response_code: code } }] },
})

/** The card that was asked for, or the customer's default one. */
function payingCard({ world, session }: Pick<Request, 'world' | 'session'>, id?: string) {
  // An id that was asked for must match one of the customer's own cards; there is no falling back
  // to the default one.
  const card = cardsOf(world, customerOf(session)).find(({ _id, default_card }) => (id ? _id === id : default_card))
  return card ?? refuse(400, { message: 'Please choose a card' })
}
