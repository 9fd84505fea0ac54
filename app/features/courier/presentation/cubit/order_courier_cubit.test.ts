import { beforeEach, expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import { OrderDuplicatedFailure, UserInDebtFailure, ZuviBlockFailure } from '@/app/core/error/failures'
import { HttpClient, type HttpRequest } from '@/app/core/http/http_client'
import { preferences } from '@/app/core/preferences/preferences'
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
}: {
  pictures?: File[]
  createOrderCourier?: () => Promise<Result<object>>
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
  const ordersInProgress = { handleOrderChange: vi.fn(), getOrders: vi.fn() }
  const media = { uploadImage: async ({ name }: File) => (name === 'lost.jpg' ? { failure: {} } : { value: name }) }
  const cubit = new OrderCourierCubit(
    repository as never,
    media as never,
    route,
    polylines,
    fares,
    { getSelectedCard: () => ({ clientId: 'card' }) } as never,
    { getDebtInfo: async () => ({ value: 5 }) } as never,
    ordersInProgress as never,
  )
  const price = async (...names: string[]) => {
    const asking = fares.getVehiclesFare()
    answers.at(-1)!(names.map(fare))
    await asking
  }
  return { cubit, route, fares, answers, asked, price, sent, ordersInProgress }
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
  expect(fares.state).toMatchObject({ fares: [], refusal: 'out_of_coverage' })
})

test('the order tells the errand; for one that the company pays nothing of a card or a phone', async () => {
  const { cubit, price, sent } = create()
  await price('Moto')
  await cubit.createOrder()
  await preferences.set({ isCorporate: true, isCourierCorporate: true, selectCorporate: true })
  await cubit.createOrder({ forceUpdate: true })
  const [personal, corporate] = sent.map(({ body }) => body as Record<string, unknown>)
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
  expect(personal!['additionalInformation']).toMatchObject({ base_fare: '2.50', time_fare: '0.30', return_fare: '' })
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
  await Promise.all([cubit.createOrder(), cubit.createOrder()])
  expect(sent.map(({ body }) => (body as { images: unknown }).images)).toEqual([['kept.jpg']])
  expect(cubit.state).toMatchObject({ hasLostPictures: true, order: { id: '1' } })
  expect(ordersInProgress.handleOrderChange).toHaveBeenCalledOnce()
})

test.each([
  [new OrderDuplicatedFailure('7'), new states.OrderCourierStateOrderDuplicatedFailure('7')],
  [new ZuviBlockFailure('abuse'), new states.OrderCourierStateError('blocked')],
  [new UserInDebtFailure('owes'), new states.OrderCourierStateDebtError(5, false, 'owes')],
])('a refusal is told for what it is: %o', async (failure, state) => {
  const { cubit, price, ordersInProgress } = create({ createOrderCourier: async () => ({ failure }) as never })
  await price('Moto')
  await cubit.createOrder()
  expect(cubit.state).toEqual(state)
  expect(ordersInProgress.getOrders).not.toHaveBeenCalled()
})

test('without a fare nothing is ordered, and the customer can try again', async () => {
  const { cubit, price, sent } = create()
  await cubit.createOrder()
  expect(cubit.state).toEqual(new states.OrderCourierStateError('unknown'))
  await price('Moto')
  await cubit.createOrder()
  expect(sent).toHaveLength(1)
})
