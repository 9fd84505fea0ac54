import { beforeEach, expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import * as failures from '@/app/core/error/failures'
import { HttpClient, type HttpRequest } from '@/app/core/http/http_client'
import { preferences } from '@/app/core/preferences/preferences'
import { DebtInfoCubit } from '@/app/features/debt/presentation/cubit/debt_info_cubit'
import { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { FareEstimateModel, VehicleType } from '../../data/models/fare_estimate_model'
import { OrderCourierRepositoryImpl } from '../../data/repositories/order_courier_repository'
import { OrderCourierRemoteSource } from '../../data/sources/order_courier_remote_source'
import { OrderCourierCubit } from './order_courier_cubit'
import * as states from './order_courier_state'
import { PolylinesRoutesCubit } from './polylines_routes_cubit'
import { RouteMapCubit } from './route_map_cubit'
import { VehicletypeCubit } from './vehicletype_cubit'

const order = { _id: '1', type: 'courier', order_status: 'new' }

const fare = (name: string) =>
  FareEstimateModel.fromJson({
    name,
    external_id: `fare of the ${name}`,
    total: 4.14,
    delivery_charges_inst: [{ 'Base Fare': '2.25' }, { 'Base Fare': '2.50', 'Time Fare': '0.30' }],
  })

/** An errand from one door to another, and what the backend has been asked. */
function create({
  pictures = [],
  createOrderCourier,
  debt = { value: { totalDebt: 5 } },
}: {
  pictures?: File[]
  createOrderCourier?: () => Promise<Result<object>>
  debt?: object
} = {}) {
  const route = new RouteMapCubit({} as never, {} as never)
  const polylines = new PolylinesRoutesCubit({} as never)
  const deliveries = [9, 8].map((latitude) => ({
    address: `at ${latitude}`,
    latitude,
    longitude: -79,
    notes: `do ${latitude}`,
  }))
  route.repeatOrder(CourierOrderModel.fromJson({ ...order, deliveries }), pictures)
  const answers: ((fares: readonly FareEstimateModel[]) => void)[] = []
  const asked: unknown[] = []
  const getVehiclesFare = (request: unknown) => {
    asked.push(request)
    return new Promise((resolve) => answers.push((value) => resolve({ value })))
  }
  const fares = new VehicletypeCubit({ getVehiclesFare } as never, route, polylines)

  const sent: Partial<HttpRequest>[] = []
  const client = new HttpClient()
  vi.spyOn(client, 'send').mockImplementation(async (request) => {
    sent.push(request)
    return { data: order } as never
  })
  const repository = createOrderCourier
    ? { createOrderCourier }
    : new OrderCourierRepositoryImpl(new OrderCourierRemoteSource(client))
  const ordersInProgress = { state: [], handleOrderChange: vi.fn(), getOrders: vi.fn() }
  const media = {
    uploadImage: vi.fn(async ({ name }: File) => (name === 'lost.jpg' ? { failure: {} } : { value: name })),
  }
  const cubit = new OrderCourierCubit(
    repository as never,
    media as never,
    route,
    polylines,
    fares,
    { getSelectedCard: () => ({ clientId: 'card' }) } as never,
    new DebtInfoCubit({ getUserDebtDetailed: async () => debt } as never),
    ordersInProgress as never,
  )
  const price = async (...names: string[]) => {
    const asking = fares.getVehiclesFare()
    answers.at(-1)!(names.map(fare))
    await asking
  }
  const bodies = () => sent.map(({ body }) => body as Record<string, unknown>)
  return { cubit, route, fares, answers, asked, price, sent, bodies, media, ordersInProgress }
}

beforeEach(async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  vi.spyOn(device.information, 'read').mockResolvedValue({} as never)
  await preferences.clearUserSesion()
})

test('a vehicle that does not go there gives way to the first that does, and late fares count for nothing', async () => {
  const { route, fares, answers, asked, price } = create()
  route.setRoundTrip(true)
  route.chooseVehicle(VehicleType.truck)
  const late = fares.getVehiclesFare()
  expect(asked).toMatchObject([{ type: 'personal', isOneway: false }])
  await price('Carro', 'Minivan')
  answers[0]!([fare('Camión')])
  await late
  expect(fares.selected?.externalId).toBe('fare of the Carro')
  await price()
  expect(fares.state).toMatchObject({ fares: [], refusal: 'unknown' })
})

test('the order tells the errand; for one that the company pays nothing of a card or a phone', async () => {
  const { cubit, price, bodies } = create()
  await price('Moto')
  await cubit.createOrder()
  await preferences.set({ isCorporate: true, isCourierCorporate: true, selectCorporate: true })
  await price('Moto')
  await cubit.createOrder({ forceUpdate: true })
  const [personal, corporate] = bodies()
  expect(personal).toMatchObject({
    details: 'do 9',
    from_address: 'at 9',
    deliveries: [{ address: 'at 8', latitude: 8, notes: 'do 8' }],
    vehicle_type: 'fare of the Moto',
    client_id: 'card',
    is_immediate: true,
    is_corporate: 0,
  })
  // Of the charges, each counts as told last; what nobody knows is left out.
  expect(personal!['additionalInformation']).toMatchObject({
    total: 4.14,
    base_fare: '2.50',
    time_fare: '0.30',
    return_fare: '',
  })
  expect(personal!['additionalInformation']).not.toHaveProperty('debt')
  expect(personal).not.toHaveProperty('force_update')
  expect(corporate).toMatchObject({ is_corporate: 1, force_update: true, additionalInformation: { debt: null } })
  const missing = Object.keys(personal!).filter((key) => !(key in corporate!))
  expect(missing).toEqual(['payment_mode', 'client_id', 'hide_phone'])
})

test('a second tap orders nothing, and photos that got lost are told', async () => {
  const pictures = ['kept.jpg', 'lost.jpg'].map((name) => new File([], name))
  const { cubit, price, sent, ordersInProgress } = create({ pictures })
  await price('Moto')
  const outcomes = await Promise.all([cubit.createOrder(), cubit.createOrder()])
  expect(outcomes).toEqual([cubit.state, undefined])
  expect(sent.map(({ body }) => (body as { images: unknown }).images)).toEqual([['kept.jpg']])
  expect(cubit.state).toMatchObject({ hasLostPictures: true, order: { id: '1' } })
  expect(ordersInProgress.handleOrderChange).toHaveBeenCalledOnce()
})

test('what is ordered is what stood there at the tap, or nothing, however long the photos take', async () => {
  const { cubit, route, price, bodies, media } = create({ pictures: [new File([], '1.jpg')] })
  const order = async (meanwhile: () => void) => {
    let uploaded: (answer: { value: string }) => void = () => {}
    media.uploadImage.mockReturnValueOnce(new Promise((resolve) => (uploaded = resolve)))
    const ordering = cubit.createOrder()
    meanwhile()
    uploaded({ value: '1.jpg' })
    await ordering
  }
  await price('Moto', 'Minivan')
  await order(() => {
    route.chooseVehicle(VehicleType.van)
    route.setRoundTrip(true)
  })
  expect(bodies()).toMatchObject([{ vehicle_type: 'fare of the Moto', is_oneway: true, images: ['1.jpg'] }])
  route.setRoundTrip(false)
  await order(() => cubit.forgetCustomer())
  expect(bodies()).toHaveLength(1)
})

test('what has changed since it was priced is priced anew, and ordered only then', async () => {
  const { cubit, route, price, asked, answers, bodies } = create()
  await price('Moto')
  route.setRoundTrip(true)
  const pricing = cubit.createOrder()
  expect(asked.at(-1)).toMatchObject({ isOneway: false })
  answers.at(-1)?.([fare('Moto')])
  await pricing
  expect(bodies()).toEqual([])
  await cubit.createOrder()
  expect(bodies()).toMatchObject([{ is_oneway: false }])
})

test('a time that has passed means as soon as possible, which has to be told once it is long over', async () => {
  const { cubit, route, price, bodies } = create()
  await price('Moto')
  const isLate = []
  for (const minutes of [-11, -2, 0]) {
    route.schedule(new Date(Date.now() + minutes * 60_000))
    isLate.push(route.state.isLate)
    await cubit.createOrder()
  }
  expect(isLate).toEqual([true, false, false])
  route.schedule(new Date(2099, 0, 5, 9, 7))
  await cubit.createOrder()
  expect(bodies()).toMatchObject([
    { is_immediate: true },
    { is_immediate: true, delivery_time: '' },
    { is_immediate: false },
    { delivery_time: '2099-01-05 09:07:00' },
  ])
})

const { OrderCourierStateDebtError: Debt, OrderCourierStateError: Refused } = states

test.each([
  [new failures.OrderDuplicatedFailure('7'), new states.OrderCourierStateOrderDuplicatedFailure('7')],
  [new failures.ZuviBlockFailure('abuse'), new Refused('blocked')],
  [new failures.ZuviOutOfCoverageFailure(), new Refused('out_of_coverage')],
  [new failures.ServerFailure('400'), new Refused('refused')],
  [new failures.UserInDebtFailure('12.5'), new Debt(5, false, '12.5')],
  [new failures.UserInDebtFailure('12.5'), new Debt(12.5, false, '12.5'), { failure: {} }],
  [new failures.UserInDebtFailure(''), new Refused('refused'), { failure: {} }],
])('a refusal is told for what it is: %o', async (failure, state, debt?: object) => {
  const { cubit, price, ordersInProgress } = create({ debt, createOrderCourier: async () => ({ failure }) as never })
  await price('Moto')
  await cubit.createOrder()
  expect(cubit.state).toEqual(state)
  expect(ordersInProgress.getOrders).not.toHaveBeenCalled()
})

test("no card of the customer's own is offered for what the company pays", async () => {
  const failure = new failures.CardErrorNotFundsFailure('')
  const { cubit, price } = create({ createOrderCourier: async () => ({ failure }) as never })
  await preferences.set({ isCorporate: true, isCourierCorporate: true, selectCorporate: true })
  await price('Moto')
  await cubit.createOrder()
  expect(cubit.state).toEqual(new Refused('refused'))
})
