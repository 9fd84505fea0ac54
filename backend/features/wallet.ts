/*
 * Keeps a customer's cards, credit and bank account details, and decides which test cards refuse
 * to pay. Cards and credit live in maps per world, filled at the first read and then changed in
 * place, while bank accounts sit on the customer itself. Card data arrives sealed, so handlers
 * open it with unseal before they check or store anything. Refusals come before changes, so a
 * refused request leaves the vault's cards as they were.
 */
import { createDecipheriv, createHash } from 'node:crypto'
import { createCard, expiryOf, knownCards, type Card } from '../data/cards.ts'
import { debtOf, olderDebts } from '../orders/debts.ts'
import { isUnderWay } from '../orders/order.ts'
import { ordersOf } from '../orders/orders.ts'
import { newId } from '../random.ts'
import { refuse, type Request, type Routes } from '../routes.ts'
import { perWorld, type World } from '../world.ts'
import { ana, customerOf, type Customer } from './auth.ts'

/**
 * Numbers to try, with any name, any date to come and any code. All others pay, as these would:
 *
 *     4111 1111 1111 1111    5555 5555 5555 4444
 */
const refusals = {
  /** 4000 0000 0000 0051 has no funds. */
  '0051': { provider: 'banco_uno', code: '51' },
  /** 4000 0000 0000 0054 has expired, says its bank. */
  '0054': { provider: 'banco_uno', code: '54' },
  /** 4000 0000 0000 0005 is not approved by its bank. */
  '0005': { provider: 'banco_uno', code: '05' },
}

/** These pay orders, but of debts: 4000 0000 0000 0002 only the first order's, and 4000 0000 0000 0003 none twice. */
export const paysInPart = ({ last_numbers }: Card) => last_numbers === '0002'
export const hasPaidAlready = ({ last_numbers }: Card) => last_numbers === '0003'

/** 4000 0000 0000 0009 pays, but can't become the default card. */
const staysSecond = ({ last_numbers }: Card) => last_numbers === '0009'

/** Why a card does not pay, as its provider puts it. */
export const refusalOf = ({ last_numbers }: Card) =>
  last_numbers in refusals ? refusals[last_numbers as keyof typeof refusals] : undefined

const payments = '/customer/payment/v3/api'
const accounts = '/customer/auth/v3/api/customer-user/bank_account'

export const wallet: Routes = {
  [`GET ${payments}/wallet`]: ({ world, session }) => cashOf(world, customerOf(session)),

  [`GET ${payments}/vault`]: ({ world, session }) => cardsOf(world, customerOf(session)),

  [`POST ${payments}/vault`]: ({ world, session, body }: Request<{ credit_card: string }>) => {
    const customer = customerOf(session)
    const cards = cardsOf(world, customer)
    const { ccnumber, cvv, ccexp, name } = unseal<NewCard>(customer, body.credit_card)
    // The regular expressions take digits only, so a number with spaces is refused.
    if (!/^\d{13,16}$/.test(ccnumber) || !/^\d{3,4}$/.test(cvv) || !name || isPast(ccexp))
      refuse(422, { message: 'Invalid card', errorCodes: ['invalidCreditCard'] })
    // The first card in an empty vault becomes the default; this is read before the push.
    const card = { ...createCard(name, ccnumber, ccexp), default_card: cards.length === 0 }
    if (cards.some(({ _id }) => _id === card._id))
      refuse(409, { message: 'card is duplicated', errorCodes: ['duplicatedCreditCard'] })
    cards.push(card)
    return card
  },

  [`PATCH ${payments}/vault/basics/:id`]: ({ world, session, params, body }: Request<CardChange>) => {
    const customer = customerOf(session)
    const cards = cardsOf(world, customer)
    const card = findCard(cards, params.id)
    const { default_card, ccexp } = unseal<{ default_card: boolean; ccexp: string }>(customer, body.credit_card)
    if (default_card && staysSecond(card)) refuse(422, { message: 'The card can not be the default card' })
    // Choosing a card clears the mark on all others. A false default_card changes no marks, so the
    // present default stays until another card is chosen.
    if (default_card) for (const other of cards) other.default_card = other === card
    Object.assign(card, { name: body.name, ...expiryOf(ccexp) })
  },

  [`DELETE ${payments}/vault/:id`]: ({ world, session, params }) => {
    const customer = customerOf(session)
    const cards = cardsOf(world, customer)
    const card = findCard(cards, params.id)
    // An order under way still needs its card; orders without a stored payment method match none.
    const pays = ordersOf(world, customer).some(
      (order) => isUnderWay(order) && order.order_details.client_payment_method?._id === card._id,
    )
    if (pays) refuse(409, { message: 'The card has an active order', errorCodes: ['cannotDeleteActiveOrders'] })
    // Older debts are found by phone, not by _id. They are checked first, so a customer with both
    // kinds gets this error code.
    if (olderDebts(world).get(customer.phone))
      refuse(409, { message: 'The customer has a debt', errorCodes: ['cannotDeleteVarnokDebt'] })
    if (debtOf(world, customer))
      refuse(409, { message: 'The customer has a debt', errorCodes: ['cannotDeleteZuviDebt'] })
    // Removes from the very array that the map holds; a filtered copy would leave the vault
    // unchanged.
    cards.splice(cards.indexOf(card), 1)
  },

  [`PATCH ${accounts}/add`]: ({ session, body }: Request<Account>) => {
    const customer = customerOf(session)
    customer.billing_information = { bank_accounts: [{ _id: newId(), ...body }] }
    return 'Account added'
  },

  [`PATCH ${accounts}/:id/edit`]: ({ session, params, body }: Request<Account>) => {
    const account = customerOf(session).billing_information?.bank_accounts.find(({ _id }) => _id === params.id)
    Object.assign(account ?? refuse(404, { message: 'Account not found' }), body)
    return 'Account changed'
  },
}

interface NewCard {
  ccnumber: string
  cvv: string
  ccexp: string
  name: string
}

interface CardChange {
  name: string
  credit_card: string
}

interface Account {
  account_name: string
  account_number: string
  account_type: string
}

const vaults = perWorld(() => new Map<string, Card[]>())
const balances = perWorld(() => new Map<string, { amount: number; _id: string; customer: string }>())

/** The cards that a customer has in the vault, to read and to change. */
export const cardsOf = (world: World, { _id, phone }: Customer) =>
  keptFor(vaults(world), _id, () => structuredClone(knownCards[phone] ?? []))

/** What the service owes a customer, in dollars. */
export const cashOf = (world: World, { _id, phone }: Pick<Customer, '_id' | 'phone'>) =>
  keptFor(balances(world), _id, () => ({ amount: phone === ana ? 3.25 : 0, _id: newId(), customer: _id }))

/**
 * Stores the seed before returning it, so later callers share one object and their changes last.
 * That is why cardsOf clones the known cards. An emptied list still counts as kept, so deleted
 * cards don't come back.
 */
function keptFor<Kept>(all: Map<string, Kept>, id: string, seed: () => Kept): Kept {
  const kept = all.get(id) ?? seed()
  all.set(id, kept)
  return kept
}

const findCard = (cards: Card[], id?: string) =>
  cards.find(({ _id }) => _id === id) ?? refuse(404, { message: 'Card not found' })

/**
 * Months count from 0 in Date, so the month from 1 to 12 names the first day of the next one: 3
 * and 2027 give 1 April 2027, and the card is good through March. The negated range also catches
 * NaN.
 */
const isPast = (ccexp: string) => {
  const { month, year } = expiryOf(ccexp)
  return !(month >= 1 && month <= 12) || new Date(year, month) <= new Date()
}

/** Opens what `openssl enc -aes-256-cbc -md md5 -a` has sealed with the customer's own passphrase, and refuses all else. */
export function unseal<Content>({ settings }: Customer, sealed: string): Content {
  // Bytes 0 to 7 hold the mark Salted__, 8 to 15 the salt, and the rest is the encrypted text.
  const bytes = Buffer.from(sealed, 'base64')
  const secret = Buffer.concat([Buffer.from(settings.access_token), bytes.subarray(8, 16)])
  // Each MD5 digest covers the one before it, the passphrase and the salt. The empty first entry
  // starts the chain, so four entries mean three digests of 16 bytes: 32 for the key and 16 for
  // the initialization vector.
  const digests = [Buffer.alloc(0)]
  while (digests.length < 4)
    digests.push(
      createHash('md5')
        .update(Buffer.concat([digests.at(-1)!, secret]))
        .digest(),
    )
  const derived = Buffer.concat(digests)
  // A missing mark, a failed decryption and broken JSON all end in the same refusal. The type of
  // the content is only asserted, so callers check the fields themselves.
  try {
    if (bytes.toString('latin1', 0, 8) !== 'Salted__') throw new Error('Not sealed')
    const decipher = createDecipheriv('aes-256-cbc', derived.subarray(0, 32), derived.subarray(32))
    return JSON.parse(`${decipher.update(bytes.subarray(16), undefined, 'utf8')}${decipher.final('utf8')}`) as Content
  } catch {
    return refuse(422, { message: 'The card data can not be decrypted', errorCodes: ['invalidEncryption'] })
  }
}
