import { beforeEach, expect, test, vi } from 'vitest'
import { forgetCustomer } from '@/app/core/cubit/cubit'
import { device } from '@/app/core/device/device'
import { ServerFailure } from '@/app/core/error/failures'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { preferences } from '@/app/core/preferences/preferences'
import * as notices from '@/app/shared/presentation/widgets/notices/util_show_custom_notification'
import { GrowingPauses } from '@/app/utils/time/growing_pauses'
import { getOrderFromJson } from '../../data/models/order_model'
import type { IOrdersRepository } from '../../data/repositories/orders_repository'
import { OrderCubit } from './order_cubit'
import { OrderUpdates } from './order_updates'
import { OrdersInProgressCubit } from './orders_in_progress_cubit'
import { OrdersNotificationStrategyCubit } from './orders_notification_strategy_cubit'
import { OrdersSocketStrategyCubit } from './orders_socket_strategy_cubit'

const jsonOf = (order_status: string, json: object = {}) => ({
  _id: 'a',
  external_order_id: '7',
  type: 'merchant',
  order_status,
  ...json,
})
const orderOf = (order_status: string, json?: object) => getOrderFromJson(jsonOf(order_status, json))!
const newsOf = (order: object) => ({ message: { order, notification: { title: 'Tu orden' } } })

beforeEach(() => {
  vi.useFakeTimers()
  return preferences.set({ isLogged: true, knownPushAddress: 'token' })
})

function create({ isPushAllowed = false } = {}) {
  vi.spyOn(device.pushMessages, 'hasPermission').mockResolvedValue(isPushAllowed)
  const show = vi.spyOn(notices, 'utilShowCustomNotification').mockImplementation(() => {})
  const delivered = new Set<string>()
  const repository = {
    getOrder: vi.fn<IOrdersRepository['getOrder']>().mockResolvedValue({ value: orderOf('accepted') }),
    getOrders: vi.fn<IOrdersRepository['getOrders']>(),
    getOrdersInProgress: vi.fn<IOrdersRepository['getOrdersInProgress']>().mockResolvedValue({ value: [] }),
    isOrderPreviuslyDelivered: async (id: string) => ({ value: delivered.has(id) }),
    insertDeliveredOrder: async (id: string) => ({ value: void delivered.add(id) }),
  }
  const onFirstDelivery = vi.fn()
  const socket = new OrdersSocketStrategyCubit(repository, onFirstDelivery)
  const push = new OrdersNotificationStrategyCubit(repository)
  const updates = new OrderUpdates(socket, push)
  const pauses = new GrowingPauses(new InternetCubit({ check: async () => true, listen: () => () => {} }))
  return { repository, pauses, socket, push, updates, show, onFirstDelivery }
}

/** What the repository gives later, when the test says so. */
function late<T>() {
  let answer = (_value: T) => {}
  const promise = new Promise<{ value: T }>((resolve) => (answer = (value) => resolve({ value })))
  return { promise, answer }
}

test('a delivery is told once, whatever comes twice', async () => {
  const { socket, show, onFirstDelivery } = create()
  const delivered = jsonOf('delivered', { timetable: { delivered: { timestamp: 1_700_000_000 } } })
  await Promise.all([socket.onNotification(newsOf(delivered)), socket.onNotification(newsOf(delivered))])
  await socket.onNotification(newsOf(delivered))
  expect(show).toHaveBeenCalledOnce()
  expect(onFirstDelivery).toHaveBeenCalledOnce()

  const adjusted = { ...delivered, external_order_id: '8', order_details: { has_order_adjustment: true } }
  await socket.onNotification(newsOf(adjusted))
  expect(show).toHaveBeenCalledTimes(2)
  expect(onFirstDelivery).toHaveBeenCalledOnce()
})

test.each([false, true])(
  'news that come by both ways are taken from one, with push messages allowed: %s',
  async (is) => {
    const { repository, socket, push, updates, show } = create({ isPushAllowed: is })
    repository.getOrder.mockResolvedValue({ value: orderOf('assigned') })
    const heard: string[] = []
    updates.follow(({ orderStatus }) => heard.push(orderStatus), vi.fn())
    await socket.onNotification(newsOf(jsonOf('accepted')))
    await push.handleNotification({ title: 'Tu orden' }, { _id: 'a', api_version: 'v3' })
    await vi.advanceTimersByTimeAsync(0)
    expect(heard).toEqual([is ? 'assigned' : 'accepted'])
    expect(show).toHaveBeenCalledOnce()
  },
)

test('news with an odd notice bring their order all the same', async () => {
  const { socket, show } = create()
  await socket.onNotification({ message: { order: jsonOf('accepted'), notification: 'Tu orden' } })
  expect(socket.state?.orderStatus).toBe('accepted')
  expect(show).not.toHaveBeenCalled()
})

test('a push message is out of date once a later one about the same order has come', async () => {
  const { repository, push } = create({ isPushAllowed: true })
  const [first, second] = [late<ReturnType<typeof orderOf>>(), late<ReturnType<typeof orderOf>>()]
  repository.getOrder.mockReturnValueOnce(first.promise).mockReturnValueOnce(second.promise)
  const handled = [push.handleNotification({}, { _id: 'a' }), push.handleNotification({}, { _id: 'a' })]
  second.answer(orderOf('delivered'))
  first.answer(orderOf('dispatched'))
  await Promise.all(handled)
  expect(push.state?.orderStatus).toBe('delivered')
})

test('after 30 s without news of any order, or when some were missed, a refresh is due', async () => {
  const { socket, updates } = create()
  const refresh = vi.fn()
  const stop = updates.follow(vi.fn(), refresh)
  await vi.advanceTimersByTimeAsync(29_000)
  await socket.onNotification(newsOf(jsonOf('accepted', { _id: 'other' })))
  await vi.advanceTimersByTimeAsync(29_000)
  expect(refresh).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(31_000)
  expect(refresh).toHaveBeenCalledTimes(2)
  updates.catchUp()
  expect(refresh).toHaveBeenCalledTimes(3)
  stop()
  updates.catchUp()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(refresh).toHaveBeenCalledTimes(3)
})

test('the list of orders under way takes over what is new, and asks anew once one has ended', async () => {
  const { repository, pauses, socket, updates } = create()
  const cubit = new OrdersInProgressCubit(repository, updates, pauses)
  const statuses = () => cubit.state.map(({ id, orderStatus }) => `${id} ${orderStatus}`)
  const asked = late<ReturnType<typeof orderOf>[]>()
  repository.getOrdersInProgress.mockReturnValueOnce(asked.promise)
  const loaded = cubit.getOrders()
  cubit.handleOrderChange(orderOf('delivered'))
  asked.answer([orderOf('accepted')])
  await loaded
  expect(statuses()).toEqual([])

  repository.getOrdersInProgress.mockResolvedValue({ value: [orderOf('accepted')] })
  await cubit.getOrders()
  cubit.handleOrderChange(orderOf('new', { _id: 'b' }))
  expect(statuses()).toEqual(['b new', 'a accepted'])

  const askedAgain = late<ReturnType<typeof orderOf>[]>()
  repository.getOrdersInProgress.mockReturnValueOnce(askedAgain.promise).mockResolvedValue({ value: [] })
  const refreshed = cubit.getOrders()
  await socket.onNotification(newsOf(jsonOf('delivered')))
  await vi.advanceTimersByTimeAsync(0)
  expect(statuses()).toEqual(['b new', 'a delivered'])
  askedAgain.answer([orderOf('accepted')])
  await refreshed
  expect(statuses()).toEqual([])

  cubit.handleOrderChange(orderOf('new'))
  forgetCustomer()
  expect(statuses()).toEqual([])
  await preferences.clearUserSesion()
  repository.getOrdersInProgress.mockClear()
  await cubit.getOrders()
  expect(repository.getOrdersInProgress).not.toHaveBeenCalled()
})

test('orders under way that could not be had are asked for again, also when none are known', async () => {
  const { repository, pauses, updates } = create()
  const cubit = new OrdersInProgressCubit(repository, updates, pauses)
  repository.getOrdersInProgress
    .mockResolvedValueOnce({ failure: new ServerFailure() })
    .mockResolvedValueOnce({ value: [orderOf('accepted')] })
  void cubit.getOrders()
  await vi.advanceTimersByTimeAsync(1000)
  expect(cubit.state).toMatchObject([{ id: 'a' }])
})

test('what the page of an order has learnt shows at once wherever else the order does', async () => {
  const { repository, pauses, updates } = create({ isPushAllowed: true })
  const inProgress = new OrdersInProgressCubit(repository, updates, pauses)
  inProgress.handleOrderChange(orderOf('new'))
  const page = new OrderCubit(repository, updates)
  page.initialize({ orderId: 'a' })
  await vi.advanceTimersByTimeAsync(0)
  expect(inProgress.state).toMatchObject([{ orderStatus: 'accepted' }])
  page.updateOrder(orderOf('cancelled_by_customer'))
  await vi.advanceTimersByTimeAsync(0)
  expect(inProgress.state).toEqual([])

  page.updateOrder(orderOf('cancelled_by_customer'))
  expect(inProgress.state).toEqual([])
})

test('the order of a page never falls back, neither to an older state nor to a placeholder, and names its courier', async () => {
  const { repository, socket, updates } = create()
  const cubit = new OrderCubit(repository, updates)
  const shown: unknown[] = []
  cubit.listen(({ order, hasFailed }) => shown.push(order?.orderStatus ?? hasFailed))
  cubit.initialize({ orderId: 'a' }, orderOf('new'))
  await vi.advanceTimersByTimeAsync(0)
  expect(shown).toEqual(['new', 'accepted'])

  const asked = late<ReturnType<typeof orderOf>>()
  repository.getOrder.mockReturnValueOnce(asked.promise).mockResolvedValue({ value: orderOf('assigned') })
  const refreshed = cubit.getOrder()
  await socket.onNotification(newsOf(jsonOf('assigned')))
  await socket.onNotification(newsOf(jsonOf('new', { _id: 'other' })))
  await vi.advanceTimersByTimeAsync(0)
  expect(cubit.state.status).toBe('assigned')
  asked.answer(orderOf('accepted'))
  await refreshed
  expect(cubit.state.status).toBe('assigned')

  // The news that a courier is on the way don't tell who it is.
  repository.getOrder.mockResolvedValue({ value: orderOf('dispatched', { phone: '5' }) })
  await socket.onNotification(newsOf(jsonOf('dispatched')))
  await vi.advanceTimersByTimeAsync(0)
  expect(cubit.state.order).toMatchObject({ orderStatus: 'dispatched', phone: '5' })

  repository.getOrder.mockResolvedValue({ value: undefined })
  await cubit.getOrder()
  expect(cubit.state.status).toBe('dispatched')
  cubit.close()
  repository.getOrder.mockClear()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(repository.getOrder).not.toHaveBeenCalled()
})

test('an order that does not exist leads to the error, not to a placeholder for ever', async () => {
  const { repository, updates } = create()
  repository.getOrder.mockResolvedValue({ value: undefined })
  const cubit = new OrderCubit(repository, updates)
  cubit.initialize({ orderId: 'a' })
  await vi.advanceTimersByTimeAsync(0)
  expect(cubit.state.hasFailed).toBe(true)
  repository.getOrder.mockResolvedValue({ value: orderOf('accepted') })
  await vi.advanceTimersByTimeAsync(30_000)
  expect(cubit.state.status).toBe('accepted')
})
