import { beforeEach, expect, test } from 'vitest'
import { NoInternetFailure, ServerFailure } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { LocationAndAddress } from '@/app/features/location/data/models/location_and_address'
import { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import { RouteMapCubit } from './route_map_cubit'

let route: RouteMapCubit
const start = () => (route = new RouteMapCubit({} as never, {} as never))

beforeEach(async () => {
  await preferences.set({ errand: '' })
  start()
})

/** Each letter is a place of its own. */
const placeOf = (letter: string) => new ZuviLatLng({ latitude: 9, longitude: -letter.charCodeAt(0) })

function build(places: string) {
  for (const letter of places) {
    route.addRoute(new LocationAndAddress(placeOf(letter), `at ${letter}`, `do ${letter}`, 'MAP', true))
    route.updateRoute()
  }
}
const told = () =>
  route.state.routes.map(({ nameLetter, name, instructions }) => `${nameLetter}: ${name}, ${instructions}`)

test('whatever is removed or changed, addresses and instructions stay with their stops', () => {
  build('ABCD')
  route.editRoute(route.state.routes[2])
  route.changeEditing({ instructions: 'wait' })
  route.deleteRoute(route.state.routes[0]!)
  route.updateRoute()
  expect(told()).toEqual(['A: at B, do B', 'B: at C, wait', 'C: at D, do D'])
  route.editRoute(route.state.routes[1])
  route.deleteRoute(route.state.routes[1]!)
  expect(route.state.routeEditing).toBeUndefined()
  expect(told()).toEqual(['A: at B, do B', 'B: at D, do D'])
})

test('who leaves a stop as it was can go on; changes and missing instructions keep it open', () => {
  build('AB')
  const [, stop] = route.state.routes
  route.editRoute(stop)
  route.verifyEdit()
  expect(route.state.routeEditing).toBeUndefined()
  route.editRoute(stop)
  route.changeEditing({ instructions: 'do that' })
  route.verifyEdit()
  expect(route.state.routeEditing?.instructions).toBe('do that')
  route.addRoute(new LocationAndAddress(placeOf('C'), 'at C', '', 'MAP', true))
  route.verifyEdit()
  expect(route.state.routeEditing?.name).toBe('at C')
})

test.each([
  { places: 'ABC', editing: undefined, refused: 'C' },
  { places: 'ABC', editing: 0, refused: 'B' },
  { places: 'ABC', editing: 1, refused: 'AC' },
  { places: 'ABC', editing: 2, refused: 'B' },
  { places: '', editing: undefined, refused: '' },
])('the same place never comes twice in a row: $places with $editing open refuses $refused', (given) => {
  build(given.places)
  route.editRoute(given.editing === undefined ? undefined : route.state.routes[given.editing])
  const refused = ['A', 'B', 'C', 'D'].filter((letter) => route.isPositionAdjacentToRoutePoint(placeOf(letter)))
  expect(refused.join('')).toBe(given.refused)
})

test('a way that ends where it begins is a round trip, and its last stop the way back', () => {
  build('ABA')
  expect(route.state).toMatchObject({ isRoundTrip: true, areFirstAndLastPointsEqual: true })
  expect([0, 1, 2].filter((index) => route.state.areAdjacentPointsEqual(index))).toEqual([1])
  route.editRoute(route.state.routes[2])
  route.changeEditing({ instructions: 'ring' })
  route.updateRoute()
  route.foldWayBack()
  expect(told()).toEqual(['A: at A, do A\nAl volver: ring', 'B: at B, do B'])
  expect(route.state.isRoundTrip).toBe(true)
  route.deleteRoute(route.state.routes[1]!)
  expect(route.state.isRoundTrip).toBe(false)
})

test('photos are waited for, and stay whatever the customer does with the stops, but for another errand', async () => {
  const adding = route.addPictures([new File([], 'parcel.webp')])
  expect(route.state.isReadingPictures).toBe(true)
  build('A')
  await adding
  expect(route.state).toMatchObject({ isReadingPictures: false, pictures: [{ isAccepted: false }] })
  const late = route.addPictures([new File([], 'parcel.webp')])
  route.emitInitialState()
  await late
  expect(route.state.pictures).toEqual([])
})

test('a place is out of reach only if somebody says so', async () => {
  const ask = (answer: object) => {
    const route = new RouteMapCubit({ isLocationWithinCoverage: async () => answer } as never, {} as never)
    return route.isLocationWithinCoverage(placeOf('A'))
  }
  expect(await ask({ value: false })).toEqual({ value: false })
  expect(await ask({ failure: new ServerFailure('404') })).toEqual({ value: false })
  expect(await ask({ failure: new NoInternetFailure() })).toHaveProperty('failure')
})

test('a past errand begins anew as it was; what it no longer tells is asked for', () => {
  const repeat = (places: string, pictures: readonly File[] = []) => {
    const deliveries = places.split('').map((letter) => ({
      address: `at ${letter}`,
      notes: `do ${letter}`,
      latitude: letter === '?' ? undefined : 9,
      longitude: -letter.charCodeAt(0),
    }))
    const details = { is_oneway: 0, vehicle_type: { name: 'Carro' } }
    const past = { _id: '1', type: 'courier', order_status: 'delivered', images: ['1.jpg', '2.jpg'] }
    route.repeatOrder(CourierOrderModel.fromJson({ ...past, deliveries, order_details: details }), pictures)
  }
  const photos = ['1.jpg', '2.jpg'].map((name) => new File([], name))
  repeat('ABA', photos)
  expect(told()).toEqual(['A: at A, do A', 'B: at B, do B'])
  expect(route.state).toMatchObject({ isRoundTrip: true, vehicle: 'car', hasLostPictures: false })
  repeat('A?B', photos.slice(1))
  expect(route.state).toMatchObject({ hasLostPictures: true, routeEditing: { name: 'at ?', isValid: false } })

  // It waits for its customer when their session runs out, and for nobody else.
  route.forgetCustomer({ mayReturn: true })
  expect(told()).toHaveLength(3)
  route.forgetCustomer({ isReplaced: true })
  expect(told()).toEqual([])
})

test('an errand comes back after a restart as it was, asks for its photos anew, and waits for nobody but its customer', async () => {
  build('AB')
  route.editRoute(route.state.routes[1])
  route.changeEditing({ instructions: 'ask for Marta' })
  route.schedule(new Date(2099, 0, 5, 9, 7))
  await route.addPictures([new File([], 'parcel.webp')])
  const kept = route.state.copyWith({ pictures: [], hasLostPictures: true })
  expect(start().state.equals(kept)).toBe(true)

  await preferences.set({ awaitedUserId: 'ana' })
  start().forgetCustomer({ isReplaced: true })
  expect(start().state.routes).toEqual([])
  // What a guest puts together stays when they sign in.
  build('A')
  await preferences.forgetCustomer()
  route.forgetCustomer({ isReplaced: true })
  expect(told()).toHaveLength(1)
  expect(start().state.routes).toHaveLength(1)
})

test('an errand that was being ordered when the app ended goes with the order that it has become, unless changed since', () => {
  const orderOf = (_id: string, places: string, order_status = 'new') => {
    const deliveries = places.split('').map((letter) => ({ address: `at ${letter}` }))
    return CourierOrderModel.fromJson({ _id, type: 'courier', order_status, deliveries })
  }
  const old = orderOf('old', 'AB')
  build('AB')
  expect(route.state.isOrderedWith([old])).toBe(false)
  route.beginOrder([old])
  start()
  const others = [old, orderOf('new', 'AB', 'cancelled'), orderOf('new', 'AC')]
  expect(route.state.isOrderedWith(others)).toBe(false)
  const own = orderOf('new', 'ABA')
  // It may have become one before it was refused as its own double.
  route.beginOrder([own])
  expect(route.state.isOrderedWith([own])).toBe(true)
  route.setRoundTrip(true)
  expect(route.state.isOrderedWith([own])).toBe(false)
})
