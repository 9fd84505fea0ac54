import { expect, test, vi } from 'vitest'
import { injector } from '@/app/core/DI/service_locator'
import { NoInternetFailure, ServerFailure } from '@/app/core/error/failures'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { preferences } from '@/app/core/preferences/preferences'
import { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import type { IFavoritesLocationsRepository } from '@/app/features/location/data/repositories/favorites_locations_repository'
import { wait } from '@/app/utils/time/wait'
import { EnumFavoriteLocationType } from '../../enums/enum_favorite_location_type'
import { FavoriteLocationsListCubit } from './favorite_locations_list_cubit'

const { home, work, other, recent } = EnumFavoriteLocationType

const addressOf = (id: string | undefined, locationType: EnumFavoriteLocationType, labelAdress = id) =>
  CustomerAddress.fromForm({ id, locationType, labelAdress, position: new ZuviLatLng({ latitude: 9, longitude: -79 }) })

/** A backend with these addresses; operations named in `failing` fail, and with "lost" their answers do. */
async function create(...saved: CustomerAddress[]) {
  const failing = new Set<string>()
  const done = (name: string, change: () => void) => {
    if (failing.has(name)) return Promise.resolve({ failure: new ServerFailure() })
    change()
    return Promise.resolve(failing.has('lost') ? { failure: new NoInternetFailure() } : { value: true })
  }
  const without = ({ id }: CustomerAddress) => saved.filter((address) => address.id !== id)
  const repository: IFavoritesLocationsRepository = {
    getAddresses: async () => (failing.has('get') ? { failure: new ServerFailure() } : { value: saved }),
    saveAddress: (address) => done(`save ${address.alias}`, () => (saved = [...saved, address])),
    updateAddress: (address) => done('update', () => (saved = [...without(address), address])),
    deleteAddress: (address) => done('delete', () => (saved = without(address))),
  }
  const cubit = new FavoriteLocationsListCubit(repository)
  await cubit.getAddresses()
  return { cubit, repository, failing, aliases: () => saved.map(({ alias }) => alias).toSorted() }
}

const old = addressOf('old', home)
const next = addressOf(undefined, home, 'new')

test('home and work come first, and recent places are kept apart', async () => {
  const { cubit } = await create(addressOf('c', other), addressOf('r', recent), addressOf('b', work), old)
  expect(cubit.savedAddresses?.map(({ id }) => id)).toEqual(['old', 'b', 'c'])
  expect(cubit.state.recentAddresses?.map(({ id }) => id)).toEqual(['r'])
})

test('a second home needs consent, and then takes the place of the first', async () => {
  const { cubit, aliases } = await create(old, addressOf('b', work))
  await cubit.saveOrUpdateAddresses(next)
  expect(cubit.state.refusal).toBe('override')
  expect(aliases()).toEqual(['b', 'old'])

  await cubit.saveOrUpdateAddresses(next, { override: true })
  expect(cubit.state).toMatchObject({ refusal: undefined, action: 'add' })
  expect(aliases()).toEqual(['b', 'new'])

  // A work that becomes the home replaces the home and not itself.
  await cubit.saveOrUpdateAddresses(addressOf('b', home), { override: true })
  expect(aliases()).toEqual(['b'])
})

test('whatever fails while a home is replaced, and whenever the app ends, there is one', async () => {
  const { cubit, failing, aliases } = await create(old, addressOf('b', work))
  failing.add('update').add('save new')
  await cubit.saveOrUpdateAddresses(next, { override: true })
  expect(cubit.state.refusal).toBe('failed')
  expect(aliases()).toEqual(['b', 'old'])

  failing.clear()
  failing.add('delete')
  await cubit.saveOrUpdateAddresses(addressOf('b', home, 'new'), { override: true })
  expect(cubit.state.refusal).toBe('failed')
  expect(aliases()).toEqual(['b', 'new'])
  failing.clear()
  await cubit.saveOrUpdateAddresses(addressOf('b', home, 'new'), { override: true })
  expect(aliases()).toEqual(['new'])
})

test('what was done counts, although its answer is lost or an older list comes after it', async () => {
  const { cubit, repository, failing } = await create(old)
  const { value: before } = await repository.getAddresses()
  let answer: (value: Awaited<ReturnType<typeof repository.getAddresses>>) => void = () => {}
  vi.spyOn(repository, 'getAddresses').mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  const late = cubit.getAddresses()
  failing.add('lost')
  await cubit.saveOrUpdateAddresses(addressOf('gym', other))
  expect(cubit.state).toMatchObject({ action: 'add', refusal: undefined })
  answer({ value: before! })
  await late
  expect(cubit.savedAddresses?.map(({ id }) => id)).toEqual(['old', 'gym'])

  await cubit.deleteAddresses(old)
  expect(cubit.state.action).toBe('delete')
  expect(cubit.savedAddresses?.map(({ id }) => id)).toEqual(['gym'])

  failing.add('delete') // since another phone has deleted it
  await cubit.deleteAddresses(old)
  expect(cubit.state.action).toBe('delete')
})

test('a saved address is told of, although the app still asks for those that it could not load', async () => {
  vi.useFakeTimers()
  await preferences.set({ token: 'own' })
  injector.registerSingleton(InternetCubit, new InternetCubit({ check: async () => true, listen: () => () => {} }))
  const { repository, failing } = await create()
  failing.add('get')
  const cubit = new FavoriteLocationsListCubit(repository)
  await cubit.getAddresses()
  failing.clear()
  vi.spyOn(repository, 'saveAddress').mockImplementationOnce(() => wait(5000).then(() => ({ value: true })))
  void cubit.saveOrUpdateAddresses(next)
  await vi.advanceTimersByTimeAsync(5000)
  expect(cubit.state.action).toBe('add')
})

test('a customer who leaves takes their addresses along, also those that arrive later', async () => {
  const { cubit } = await create(old)
  const late = cubit.getAddresses()
  cubit.forgetCustomer()
  await late
  expect(cubit.savedAddresses).toBeUndefined()
})
