/*
 * Signs customers up, in and out by phone code, and finds out whose request it is. A login stores
 * a code under a fresh token; verifying that code starts a session for a known phone and lets an
 * unknown one go on to sign up. Session tokens hold their customer and expiry, so openSession
 * reads these from the token and checks them against the state in `accounts`: the customers, the
 * deleted phones and the tokens ended early. Routes then get the customer through customerOf,
 * which refuses guests.
 */
import { randomInt } from 'node:crypto'
import {
  clubSettingsOf,
  createMembership,
  exemptPhone,
  expiredMemberPhone,
  memberPhone,
  type Membership,
} from '../data/memberships.ts'
import { idOf, newId } from '../random.ts'
import { refuse, type Request, type Routes } from '../routes.ts'
import { perWorld, type World } from '../world.ts'

export interface Customer {
  _id: string
  phone: string
  first_name: string
  last_name: string
  email: string
  settings: {
    metadata: { api_version: string }
    is_corporate: boolean
    access_token: string
    corporate_info?: object
    memberships_purchase_log?: { status?: string }[]
    memberships: { pricesmart?: Membership; exceptions?: string[] }
    [device: string]: unknown
  }
  billing_information?: { bank_accounts: BankAccount[] }
}

interface BankAccount {
  _id: string
  account_name: string
  account_number: string
  account_type: string
}

/** Whose request it is; a guest's session has no customer. */
export interface Session {
  token: string
  customer?: Customer
}

const codeLifetime = 5 * 60_000
const hour = 3_600_000
const base = '/customer/auth/v3/api'

/** These calls come with the token that they end or replace. */
const acceptsEndedToken = [`${base}/user/token`, `${base}/user/logout`]

export const ana = '+50761234567'
const corporatePhone = '+50762000000'
/** This customer's session can't be renewed once its token has run out. */
const unrenewablePhone = '+50763000000'
/** This customer owes for orders that are over. */
export const owingPhone = '+50764000000'

const accounts = perWorld(() => ({
  customers: new Map(
    [
      createCustomer(ana, 'Ana', 'Núñez', 'ana@correo.example'),
      createCustomer(corporatePhone, 'Carlos', 'De León', 'carlos@empresa.example'),
      createCustomer(unrenewablePhone, 'Berta', 'Sánchez', 'berta@correo.example'),
      createCustomer(owingPhone, 'Diego', 'Castillo', 'diego@correo.example'),
      createCustomer(memberPhone, 'Sofía', 'Arias', 'sofia@correo.example'),
      createCustomer(expiredMemberPhone, 'Luis', 'Vega', 'luis@correo.example'),
      createCustomer(exemptPhone, 'Elena', 'Ríos', 'elena@correo.example'),
    ].map((customer) => [customer.phone, customer]),
  ),
  /** Codes that wait for their customer, by the token of the sign-in. */
  signIns: new Map<string, { phone: string; code: string; expires: number; verified?: boolean }>(),
  /** The phones of those who have deleted their accounts. */
  gone: new Set<string>(),
  endedTokens: new Set<string>(),
  givenTokens: new Set<string>(),
}))

export const auth: Routes = {
  [`POST ${base}/otp/login`]: ({ world, body }: Request<{ login_type: string; username: string }>) => {
    const phone = body.username
    if (!/^\+\d{8,15}$/.test(phone)) refuse(400, { message: 'Invalid phone number', errorCodes: ['invalidPhone'] })
    const token = newId()
    sendCode(world, token, phone)
    const action = accounts(world).customers.has(phone) ? 'login' : 'new_signup'
    return { data: { otp_info: { token, metadata: { action } } } }
  },

  [`POST ${base}/otp/resend`]: ({ world, body }: Request<{ token: string; notification_type: string }>) => {
    // The argument is worked out first, so an unknown token is refused before anything is stored.
    // The new entry replaces the old one: the former code no longer counts and the five minutes
    // start again.
    sendCode(world, body.token, signInOf(world, body.token).phone)
    return { message: 'Code sent' }
  },

  [`POST ${base}/otp/verify`]: ({ world, body }: Request<{ token: string; code: string; expire_in: string }>) => {
    const signIn = signInOf(world, body.token)
    if (signIn.expires < Date.now()) refuse(400, { message: 'The code has expired', errorCodes: ['otpExpired'] })
    if (signIn.code !== body.code) refuse(400, { message: 'Invalid code', errorCodes: ['invalidOtp'] })
    // The entry stays in signIns with this mark, because sign-up looks it up again by prev_token.
    // For a phone without an account the answer carries no session, only an empty object.
    signIn.verified = true
    const customer = accounts(world).customers.get(signIn.phone)
    return { data: customer ? startSession(world, customer, body.expire_in) : {} }
  },

  [`POST ${base}/otp/signup`]: ({ world, body }: Request<SignUp>) => {
    const { phone, verified } = signInOf(world, body.prev_token)
    if (!verified || phone !== body.phone) refuse(400, { message: 'The phone number is not verified' })
    const { customers } = accounts(world)
    const isTaken = [...customers.values()].some(({ email }) => email === body.email)
    if (isTaken) refuse(400, { message: 'The email is already registered', errorCodes: ['emailAlreadyExists'] })
    const customer = createCustomer(phone, body.first_name, body.last_name, body.email)
    customers.set(phone, customer)
    return { data: startSession(world, customer, '48h') }
  },

  [`POST ${base}/user/token`]: ({ world, body }: Request<{ refresh_token: string; expire_in: string }>) => {
    // This path passes openSession without a customer, so the customer comes from the token in the
    // body. A guests' token has none and is refused like one that has run out.
    const customer = sessionOfToken(world, body.refresh_token)?.customer
    if (!customer || customer.phone === unrenewablePhone) refuse(401, { message: 'Invalid refresh token' })
    return { data: startSession(world, customer, body.expire_in) }
  },

  [`POST ${base}/user/logout`]: ({ world, session }) => {
    accounts(world).endedTokens.add(session.token)
    return 'Session closed'
  },

  [`GET ${base}/user`]: ({ session }) => customerOf(session),

  [`GET ${base}/user/corporate`]: ({ session }) => customerOf(session),

  [`PUT ${base}/user`]: ({
    session,
    body,
  }: Request<{ settings: { memberships_purchase_log?: Record<string, { status?: string }> } }>) => {
    // The log is taken out because it arrives as an object with keys but is kept as a list.
    // Without a log, Object.assign skips the undefined and the saved list stays.
    const { memberships_purchase_log: log, ...device } = body.settings
    const { settings } = customerOf(session)
    Object.assign(settings, device, log && { memberships_purchase_log: Object.values(log) })
    const { pricesmart } = settings.memberships
    // The last entry decides: a log of {0: pending, 1: completed} is kept as two entries and
    // creates the membership anew under its old number, while one that ends in pending leaves it
    // alone. Integer keys come in rising order, whatever order they were sent in.
    const hasPaid = log && Object.values(log).at(-1)?.status === 'completed'
    if (pricesmart && hasPaid) settings.memberships.pricesmart = createMembership(pricesmart.membership_number)
    return 'User updated'
  },

  [`PUT ${base}/user/varnok_access_token`]: ({ session }) => void customerOf(session),

  [`POST ${base}/customer/device/register`]: () => ({ message: 'Device registered' }),
}

interface SignUp {
  prev_token: string
  first_name: string
  last_name: string
  email: string
  phone: string
}

/** Whoever wants to come back must sign up anew. */
export function forgetCustomer(world: World, { phone }: Customer) {
  // Tokens carry a copy of their customer, so removing the account is not enough: without the
  // phone in `gone`, sessionOfToken would put the account back at the next request.
  const { customers, gone } = accounts(world)
  customers.delete(phone)
  gone.add(phone)
}

export const findCustomer = (world: World, phone: string) => accounts(world).customers.get(phone)

/** For routes that a guest can't use. */
export const customerOf = ({ customer }: Session): Customer => customer ?? refuse(401, { message: 'Unauthorized' })

/** Reads the bearer token of a request to the service. */
export function openSession(world: World, path: string, authorization = ''): Session {
  const token = authorization.replace(/^Bearer /, '')
  // Outside /customer/, and for renewing or logging out, the token isn't checked and the session
  // has no customer even if the token names one. A missing header leaves an empty token, which the
  // other paths under /customer/ answer with 401.
  if (!path.startsWith('/customer/') || acceptsEndedToken.includes(path)) return { token }
  return sessionOfToken(world, token) ?? refuse(401, { message: 'Unauthorized' })
}

/** Gives nothing for a token that is missing or has run out. A token without a customer is the guests' token. */
export function sessionOfToken(world: World, token: string): Session | undefined {
  const { customers, gone, endedTokens } = accounts(world)
  if (!token || endedTokens.has(token)) return undefined
  const claims = readToken(token)
  if (!claims) return { token }
  if (claims.expires < Date.now()) return undefined
  const { customer } = claims
  // A phone that is neither here nor in `gone` belongs to a token from before a restart, so its
  // customer is restored from the claims. An account signed up anew is found here first, and its
  // phone in `gone` no longer matters.
  if (!customers.has(customer.phone)) {
    if (gone.has(customer.phone)) return undefined
    customers.set(customer.phone, customer)
  }
  // Gives the customer in the map and not the copy in the token, so that changes made since the
  // token was written show, and new ones last.
  return { token, customer: customers.get(customer.phone) }
}

/** Lets the access tokens given so far run out, but not the tokens that renew them. */
export function expireTokens(world: World) {
  // Only startSession fills givenTokens, and only with access tokens, which is why those that
  // renew them still work.
  const { givenTokens, endedTokens } = accounts(world)
  for (const token of givenTokens) endedTokens.add(token)
}

/** The code that was sent last. */
export const pendingCode = (world: World) => [...accounts(world).signIns.values()].at(-1)?.code

function sendCode(world: World, token: string, phone: string) {
  // Kept as text with leading zeros: 7 becomes '0007', and verifying compares it as text.
  const code = String(randomInt(10_000)).padStart(4, '0')
  accounts(world).signIns.set(token, { phone, code, expires: Date.now() + codeLifetime })
  if (!world.name) console.log(`\n  The code for ${phone} is ${code}\n`)
}

const signInOf = (world: World, token: string) =>
  accounts(world).signIns.get(token) ?? refuse(400, { message: 'Invalid token', errorCodes: ['invalidToken'] })

function startSession(world: World, customer: Customer, expireIn: string) {
  // Only the number at the front counts, as hours: '48h' gives 48 × 3,600,000 = 172,800,000
  // milliseconds. Text without a number gives NaN, which JSON turns into null, and the token
  // counts as expired at once.
  const jwt = writeToken(customer, Number.parseInt(expireIn) * hour)
  accounts(world).givenTokens.add(jwt)
  return { jw_token: { jwt, refresh_token: writeToken(customer, 30 * 24 * hour) }, customer_user: customer }
}

/** Tokens carry their customer, so that a restart of the stand-in signs nobody out. */
function writeToken(customer: Customer, lifetime: number) {
  // The fresh id makes tokens differ even when written for one customer in the same millisecond,
  // so ending one doesn't end another.
  const claims = { id: newId(), expires: Date.now() + lifetime, customer }
  return `zuvi.${Buffer.from(JSON.stringify(claims)).toString('base64url')}`
}

function readToken(token: string) {
  // The base64url alphabet has no dots, so a token from writeToken splits into just its kind and
  // its claims. A token of another kind is taken for the guests' by sessionOfToken.
  const [kind, claims = ''] = token.split('.')
  if (kind !== 'zuvi') return undefined
  return JSON.parse(Buffer.from(claims, 'base64url').toString()) as { expires: number; customer: Customer }
}

function createCustomer(phone: string, firstName: string, lastName: string, email: string): Customer {
  const isCorporate = phone === corporatePhone
  return {
    _id: idOf(`customer ${phone}`),
    phone,
    first_name: firstName,
    last_name: lastName,
    email,
    settings: {
      metadata: { api_version: 'v3' },
      is_corporate: isCorporate,
      access_token: idOf(`passphrase ${phone}`),
      ...clubSettingsOf(phone),
      ...(isCorporate && {
        corporate_info: { corporate_id: 15, user_details: [{ status: 1, menus_enable: 1, trovask_enable: 1 }] },
      }),
    },
    ...(phone === ana && { billing_information: { bank_accounts: [{ ...accountOfAna }] } }),
  }
}

const accountOfAna = {
  _id: idOf('account of Ana'),
  account_name: 'Ana Núñez',
  account_number: '0472013523821',
  account_type: 'Ahorros',
}
