/*
 * Keeps the customers' saved addresses in memory and tells whether a position is covered. The
 * address routes find their list through the phone of the session's customer, so guests are
 * refused and an id is looked up only among the customer's own addresses. A change reads the list,
 * builds a new one and puts it back under the same phone.
 */
import { isCovered } from '../data/places.ts'
import { idOf, newId } from '../random.ts'
import { refuse, type Request, type Routes } from '../routes.ts'
import { perWorld, type World } from '../world.ts'
import { ana, customerOf, type Session } from './auth.ts'

const path = '/customer/address/v2/api/customer-addresses'

interface AddressForm {
  alias: string
  type: 'home' | 'work' | 'recent' | 'other'
  address: string
  location: [lat: number, lng: number]
  building_appartment: string
  reference_point: string
  additional_instructions: string
}

interface Address extends AddressForm {
  _id: string
  created_at: string
}

/** By the customer's phone. */
const addresses = perWorld(() => new Map<string, Address[]>([[ana, favourites]]))

export const addressBook: Routes = {
  [`GET ${path}`]: ({ world, session }) => addressesOf(world, session),

  [`POST ${path}`]: ({ world, session, body }: Request<AddressForm>) => {
    const address = { _id: newId(), ...body, created_at: new Date().toISOString() }
    // A new array is stored instead of pushing to the old one, because the first list of `ana` is
    // the exported favourites array itself and a push would change it for its other users.
    addresses(world).set(customerOf(session).phone, [...addressesOf(world, session), address])
    return address
  },

  [`PATCH ${path}/:id`]: ({ world, session, params, body }: Request<AddressForm>) => {
    const saved = findAddress(world, session, params['id'])
    const changed = { ...saved, ...body }
    // The comparison is by reference, which works because findAddress returns an element of this
    // same list. The changed address keeps its place in the order.
    const all = addressesOf(world, session).map((address) => (address === saved ? changed : address))
    addresses(world).set(customerOf(session).phone, all)
  },

  [`DELETE ${path}/:id`]: ({ world, session, params }) => {
    // Looking the address up first turns an unknown id into a 404; the filter alone would quietly
    // change nothing.
    const saved = findAddress(world, session, params['id'])
    const others = addressesOf(world, session).filter((address) => address !== saved)
    addresses(world).set(customerOf(session).phone, others)
  },

  // Any other status than 200 says that nobody delivers there.
  'POST /geo/v2/api/customer/verify_positions': ({ body }: Request<{ latitude: number; longitude: number }>) =>
    isCovered({ lat: body.latitude, lng: body.longitude }) ? { covered: true } : undefined,
}

/**
 * A customer without saved addresses gets a fresh empty list, which is stored only once an address
 * is added.
 */
const addressesOf = (world: World, session: Session) => addresses(world).get(customerOf(session).phone) ?? []

const findAddress = (world: World, session: Session, id?: string) =>
  addressesOf(world, session).find(({ _id }) => _id === id) ?? refuse(404, { message: 'Address not found' })

/**
 * Stands below its use in `addresses`, which works as long as the callback there runs after this
 * module has loaded.
 */
export const favourites: Address[] = [
  {
    _id: idOf('address home'),
    alias: 'Casa',
    type: 'home',
    address: 'Calle Uruguay, Bella Vista, Panamá',
    location: [8.9772, -79.5242],
    building_appartment: 'PH Bahía Azul, apto. 12B',
    reference_point: 'Frente al parque',
    additional_instructions: 'Llama al llegar, el timbre no funciona.',
    created_at: '2026-01-12T15:04:05.000Z',
  },
  {
    _id: idOf('address work'),
    alias: 'Trabajo',
    type: 'work',
    address: 'Avenida Samuel Lewis, Obarrio, Panamá',
    location: [8.988, -79.5198],
    building_appartment: 'Torre Central, piso 9',
    reference_point: '',
    additional_instructions: 'Deja la orden en recepción.',
    created_at: '2026-02-03T13:30:00.000Z',
  },
  {
    _id: idOf('address recent'),
    alias: 'Reciente',
    type: 'recent',
    address: 'Parque Recreativo Omar, Vía Porras, San Francisco, Panamá',
    location: [8.9968, -79.5098],
    building_appartment: '',
    reference_point: '',
    additional_instructions: '',
    created_at: '2026-03-14T18:20:00.000Z',
  },
]
