import { beforeEach, expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import type { BrowserLifecycle } from '@/app/core/device/lifecycle'
import type { BrowserLocation } from '@/app/core/device/location'
import { injector } from '@/app/core/DI/service_locator'
import { ServerFailure } from '@/app/core/error/failures'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { preferences } from '@/app/core/preferences/preferences'
import { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import { FavoriteLocationsListCubit } from '@/app/features/profile/presentation/cubit/favorite_locations_list_cubit'
import { CustomerAddress } from '../../data/models/customer_address'
import { GeoCodeResponse, GeoCodeResult } from '../../data/models/geo_code_response'
import { ZuviLatLng } from '../../data/models/zuvi_lat_lng'
import { ILocationRepository } from '../../data/repositories/location_repository'
import { deliveryTo } from '../../utils/saved_address_at'
import { LocationManagerCubit } from './location_manager_cubit'

const phone = device.location as BrowserLocation
const lifecycle = device.lifecycle as BrowserLifecycle
const here = new ZuviLatLng({ latitude: 8.98, longitude: -79.52 })
const there = new ZuviLatLng({ latitude: 9, longitude: -79.5 })
const home = CustomerAddress.fromForm({
  locationType: EnumFavoriteLocationType.home,
  position: here.copyWith({ latitude: 8.9801 }),
  building: 'Torre 1',
  aditionalInstructions: 'Timbre',
})

function create(saved: CustomerAddress[] = []) {
  const answerWith = (formattedAddress: string) => ({
    value: new GeoCodeResponse({ status: 'OK', results: [new GeoCodeResult({ formattedAddress })] }),
  })
  const getAddressInfoFromGeolocation = vi.fn().mockResolvedValue(answerWith('Calle 50'))
  const repository = { getAddressInfoFromGeolocation } as unknown as ILocationRepository
  const getAddresses = vi.fn().mockResolvedValue({ value: saved })
  const addRecentLocation = vi.fn().mockResolvedValue({})
  injector.registerSingleton(InternetCubit, new InternetCubit({ check: async () => true, listen: () => () => {} }))
  const favorites = new FavoriteLocationsListCubit({ getAddresses } as never)
  const cubit = new LocationManagerCubit({ addRecentLocation }, repository, favorites)
  const places: string[] = []
  cubit.listen(({ place: { location, address = '...', homeAddress = '' } }) => {
    const place = `${address}|${homeAddress}`
    if (location && place !== places.at(-1)) places.push(place)
  })
  return {
    cubit,
    favorites,
    places,
    getAddresses,
    getAddressInfoFromGeolocation,
    answerWith,
    addRecentLocation,
  }
}

beforeEach(async () => {
  vi.useFakeTimers()
  await preferences.set({ latitude: undefined, longitude: undefined, address: '' })
  const answers = { answer: 'granted', answerMs: 0, lastKnownPosition: here, position: here } as const
  phone.play({ isServiceEnabled: true, permission: 'notAsked', ...answers })
  phone.opened.length = 0
})

test('the point is known before its address, and customers are at home as soon as their addresses are known', async () => {
  void preferences.set({ token: 'of a customer' })
  const { cubit, places, getAddresses } = create([home])
  getAddresses.mockResolvedValueOnce({ failure: new ServerFailure() })
  void cubit.init()
  await vi.runAllTimersAsync()
  expect(places).toEqual(['...|', 'Calle 50|', 'Torre 1|Casa'])
  expect(cubit.additionalInstructions).toBe('Timbre')
  expect(cubit.location).toEqual(here)
  expect(preferences.address).toBe('Torre 1')
})

test('a guest has no saved addresses, and without a position there is an error', async () => {
  phone.play({ answer: 'refused' })
  const { cubit, getAddresses } = create()
  void cubit.init()
  await vi.runAllTimersAsync()
  expect(cubit.state.status).toBe('failed')
  expect(getAddresses).not.toHaveBeenCalled()

  // The network coming back is no reason to lead anybody to the settings.
  void cubit.getCurrentLocation({ fromHomeInternetListener: true })
  await vi.runAllTimersAsync()
  expect(phone.opened).toEqual([])
})

test('an address never belongs to another point', async () => {
  const { cubit, getAddressInfoFromGeolocation, answerWith } = create()
  await cubit.savingLocation(here)
  expect(preferences).toMatchObject({ latitude: 8.98, address: 'Calle 50' })

  getAddressInfoFromGeolocation.mockResolvedValue({ failure: new ServerFailure() })
  await cubit.savingLocation(there)
  expect(cubit.state).toMatchObject({ status: 'located', place: { location: there, address: '' } })
  expect(preferences).toMatchObject({ latitude: 9, address: '' })

  // It is looked for until it is found.
  await vi.advanceTimersByTimeAsync(1500)
  getAddressInfoFromGeolocation.mockResolvedValue(answerWith('Vía Brasil'))
  await vi.advanceTimersByTimeAsync(2000)
  expect(cubit.place).toMatchObject({ location: there, address: 'Vía Brasil' })
  expect(preferences).toMatchObject({ latitude: 9, address: 'Vía Brasil' })

  // The address of the first point comes when the customer has already chosen another.
  let answer: (response: object) => void = () => {}
  getAddressInfoFromGeolocation.mockReturnValue(new Promise((resolve) => (answer = resolve)))
  const late = cubit.savingLocation(here)
  await cubit.selectLocation({ location: there, address: 'Vía España' })
  answer(answerWith('Calle 50'))
  await late
  expect(cubit.state).toMatchObject({ status: 'located', place: { location: there, address: 'Vía España' } })
  expect(preferences).toMatchObject({ latitude: 9, address: 'Vía España' })
})

test('a position that is found late does not replace the place that the customer has chosen meanwhile', async () => {
  phone.play({ permission: 'granted', lastKnownPosition: null })
  let find: (position: ZuviLatLng) => void = () => {}
  vi.spyOn(phone, 'getCurrentPosition').mockReturnValue(new Promise((resolve) => (find = resolve)))
  const { cubit, addRecentLocation } = create()
  void cubit.init()
  await vi.advanceTimersByTimeAsync(0)
  void cubit.selectLocation({ location: there, address: 'Vía España', recentAddress: 'Panamá' })
  await vi.runAllTimersAsync()
  find(here)
  await vi.runAllTimersAsync()
  expect(cubit.state).toMatchObject({ status: 'located', place: { location: there, address: 'Vía España' } })
  expect(addRecentLocation).toHaveBeenCalledOnce()
})

test.each([
  // An answer within half a second came from the phone: only its settings can help.
  { name: 'refused for good', played: { answer: 'refusedForGood', answerMs: 100 }, opened: ['app'] },
  { name: 'refused by hand', played: { answer: 'refused', answerMs: 900 }, opened: [] },
  { name: 'service off', played: { isServiceEnabled: false, permission: 'granted' }, opened: ['location'] },
] as const)('$name: leads to what is missing, and goes on when the customer comes back', async ({ played, opened }) => {
  phone.play(played)
  const ask = vi.spyOn(phone, 'requestPermission')
  const { cubit } = create()
  const found = cubit.findCustomer()
  await vi.advanceTimersByTimeAsync(2000)
  expect(phone.opened).toEqual(opened)
  expect(ask.mock.calls.length).toBeLessThan(2)

  phone.play({ isServiceEnabled: true, permission: 'granted' })
  lifecycle.set('hidden')
  lifecycle.set('resumed')
  await vi.runAllTimersAsync()
  expect(await found).toEqual(opened.length > 0 ? { location: here, address: 'Calle 50' } : {})
})

test('a saved address goes with its customer, also from what orders are sent with, and even if no other is found', async () => {
  const { cubit, favorites, places, getAddressInfoFromGeolocation } = create([home])
  await cubit.savingLocation(here)
  await favorites.getAddresses()
  expect(preferences).toMatchObject({ latitude: 8.98, address: 'Torre 1' })
  getAddressInfoFromGeolocation.mockResolvedValueOnce({ failure: new ServerFailure() })
  favorites.forgetCustomer()
  cubit.forgetCustomer()
  await vi.advanceTimersByTimeAsync(0)
  expect(preferences).toMatchObject({ latitude: 8.98, address: '' })
  await vi.runAllTimersAsync()
  expect(preferences).toMatchObject({ latitude: 8.98, address: 'Calle 50' })
  expect(places).toEqual(['...|', 'Calle 50|', 'Torre 1|Casa', '...|', '|', 'Calle 50|'])
  expect(cubit.additionalInstructions).toBe('')
})

test('a place takes over what becomes of the saved address on it, and never turns into its neighbour', async () => {
  const work = home.copyWith({ id: 'work', alias: 'Oficina', buildingAppartment: 'Piso 9' })
  const { cubit, favorites, getAddresses } = create([home, work])
  await favorites.getAddresses()
  await cubit.savingLocation(here, { compareWithFavorites: true })
  expect(cubit.place).toMatchObject({ location: here, homeAddress: 'Casa', address: 'Torre 1' })

  await cubit.selectLocation({ location: here, ...deliveryTo(work) })
  getAddresses.mockResolvedValue({ value: [home, work.copyWith({ buildingAppartment: 'Piso 10' })] })
  await favorites.getAddresses()
  expect(cubit.place).toMatchObject({ homeAddress: 'Oficina', address: 'Piso 10' })

  getAddresses.mockResolvedValue({ value: [] })
  await favorites.getAddresses()
  await vi.advanceTimersByTimeAsync(0)
  expect(cubit.place).toEqual({ location: here, address: 'Calle 50' })
})

test('the place of the last run stays when the phone finds none, with its address', async () => {
  await preferences.set({ latitude: there.latitude, longitude: there.longitude, address: 'Vía España' })
  phone.play({ lastKnownPosition: null })
  vi.spyOn(phone, 'getCurrentPosition').mockRejectedValueOnce(new Error())
  const { cubit } = create()
  void cubit.init()
  await vi.runAllTimersAsync()
  expect(cubit.place).toMatchObject({ location: there, address: 'Vía España' })

  // Without the service that knows addresses, the same point keeps the one it has.
  phone.play({ lastKnownPosition: there })
  const next = create()
  next.getAddressInfoFromGeolocation.mockResolvedValue({ failure: new ServerFailure() })
  void next.cubit.init()
  await vi.runAllTimersAsync()
  expect(next.cubit.place).toMatchObject({ location: there, address: 'Vía España' })
  expect(preferences.address).toBe('Vía España')
})

test('the address that the last run has not found is looked up also if the phone finds no position', async () => {
  await preferences.set({ latitude: there.latitude, longitude: there.longitude, address: '' })
  phone.play({ answer: 'refused' })
  const { cubit } = create()
  void cubit.init()
  await vi.runAllTimersAsync()
  expect(cubit.state).toMatchObject({ status: 'located', place: { location: there, address: 'Calle 50' } })
})

test('a phone that finds no position lets the customer choose a place, and may still find it', async () => {
  phone.play({ lastKnownPosition: null, answerMs: 20_000 })
  let find: (position: ZuviLatLng) => void = () => {}
  vi.spyOn(phone, 'getCurrentPosition').mockReturnValueOnce(new Promise((resolve) => (find = resolve)))
  const { cubit } = create()
  void cubit.init()
  await vi.advanceTimersByTimeAsync(29_900)
  expect(cubit.state.status).toBe('initial')
  await vi.advanceTimersByTimeAsync(200)
  expect(cubit.state.status).toBe('failed')
  find(here)
  await vi.advanceTimersByTimeAsync(0)
  expect(cubit.place).toMatchObject({ location: here, address: 'Calle 50' })
})

test('a place that is chosen while the phone still asks whether it may tell the position stays', async () => {
  phone.play({ answer: 'granted', answerMs: 20_000 })
  const { cubit } = create()
  void cubit.init()
  await cubit.selectLocation({ location: there, address: 'Vía España' })
  await vi.runAllTimersAsync()
  expect(cubit.location).toEqual(there)
})

test('whoever asks for the present position gets no older one', async () => {
  phone.play({ permission: 'granted', lastKnownPosition: there, position: here })
  const { cubit } = create()
  void cubit.init()
  await vi.runAllTimersAsync()
  expect(cubit.location).toEqual(there)
  expect(await cubit.findCustomer()).toMatchObject({ location: here })
})

test('a map begins where the customer is, or else where the app delivers', async () => {
  phone.play({ permission: 'granted', lastKnownPosition: null })
  const { cubit } = create()
  await cubit.selectLocation({ location: there, address: 'Vía España' })
  expect(await cubit.getLocationForMap()).toEqual(here)

  vi.spyOn(phone, 'getCurrentPosition').mockReturnValue(new Promise(() => {}))
  const late = cubit.getLocationForMap()
  await vi.advanceTimersByTimeAsync(1000)
  expect(await late).toEqual(there)

  phone.play({ lastKnownPosition: here })
  const known = cubit.getLocationForMap()
  await vi.advanceTimersByTimeAsync(1000)
  expect(await known).toEqual(here)

  phone.play({ permission: 'refused' })
  expect(await cubit.getLocationForMap()).toEqual(there)
})
