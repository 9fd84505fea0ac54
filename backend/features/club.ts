import { randomInt } from 'node:crypto'
import { createMembership } from '../data/memberships.ts'
import { refuse, type Request, type Routes } from '../routes.ts'
import { perWorld } from '../world.ts'
import { customerOf } from './auth.ts'
import { readPage } from './web_pages.ts'

// The members' club. Memberships to try:
//
//     70123456789    can be linked; the code is printed where the app was started, like that of the sign-in
//     70123456780    has expired
//     70123456781    is linked with somebody else
//     70123456782    has no address for the code
//     any other      is unknown
//
// +507 6500 0000 has linked one that is valid, +507 6600 0000 one that has expired; +507 6700 0000 needs none.

const base = '/customer/auth/v3/api/integrations/membership'

/** What the club answers to a number that it can't link. */
const refusals: Record<string, string> = {
  '70123456780': 'expiredMembership',
  '70123456781': 'duplicatedMembership',
  '70123456782': 'contactInfoEmailNotFound',
}

/** Linkings that wait for their code, by customer. */
const linkings = perWorld(() => new Map<string, { number: string; code?: string }>())

export const clubCode = (world: Request['world']) => [...linkings(world).values()].at(-1)?.code

interface Step {
  step: 1 | 2 | 3
  data: { membership_number?: string; method?: string; code?: string }
}

export const club: Routes = {
  [`POST ${base}/validation`]: ({ session }) => {
    const { pricesmart } = customerOf(session).settings.memberships
    if (!pricesmart) refuseAs('membershipNotFound', 'customerNotFound')
    if (Date.parse(pricesmart.date) < Date.now()) refuseAs('expiredMembership')
    return { result: true }
  },

  [`POST ${base}/onboarding`]: ({ world, session, body: { step, data } }: Request<Step>) => {
    const customer = customerOf(session)
    const linking = linkings(world).get(customer._id)
    if (step === 1) {
      const { membership_number: number = '' } = data
      if (number !== '70123456789') refuseAs(refusals[number] ?? 'invalidMembership')
      linkings(world).set(customer._id, { number })
      const [name = '', host = ''] = customer.email.split('@')
      const phone = `${customer.phone.slice(0, 4)} ****-${customer.phone.slice(-4)}`
      return { result: true, provider_response: { email: `${name.slice(0, 3)}******@${host}`, phone } }
    }
    if (!linking) return refuseAs('invalidMembership')
    if (step === 2) {
      linking.code = String(randomInt(1_000_000)).padStart(6, '0')
      if (!world.name) console.log(`\n  The club's code for ${customer.phone} is ${linking.code}\n`)
      return { result: true }
    }
    if (data.code !== linking.code) refuseAs('invalidToken')
    customer.settings.memberships = { pricesmart: createMembership(linking.number) }
    return { result: true }
  },

  /** Buying, renewing, help, and where a payment ends. */
  'GET /stand-in/pages/club/:page': () => readPage('club'),
}

function refuseAs(code: string, with_ = 'generalValidation'): never {
  return refuse(400, { message: 'The club has refused', errorCodes: [code, with_] })
}
