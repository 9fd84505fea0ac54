import { expect, test, vi } from 'vitest'
import { ServerFailure } from '@/app/core/error/failures'
import { OrderHistoryFilter } from '../../data/models/order_history_filter'
import { getOrderFromJson, type OrderModel } from '../../data/models/order_model'
import type { IOrdersRepository } from '../../data/repositories/orders_repository'
import { OrderHistoryCubit } from './order_history_cubit'
import type { OrderUpdates } from './order_updates'

const orderOf = (_id: string, order_status: string, external_order_id: unknown = _id) =>
  getOrderFromJson({ _id, order_status, external_order_id, type: 'merchant' })!

type Page = [orders: OrderModel[], isLast?: boolean]

function create(inProgress: Page[], past: Page[]) {
  const getOrder = vi.fn<IOrdersRepository['getOrder']>()
  const getOrders = vi.fn<IOrdersRepository['getOrders']>(async ({ statuses, pageIndex }) => {
    const page = (statuses.includes('new') ? inProgress : past)[pageIndex - 1]
    return page ? { value: { orders: page[0], isLast: page[1] ?? false } } : { failure: new ServerFailure() }
  })
  const follow = vi.fn<OrderUpdates['follow']>(() => () => {})
  const cubit = new OrderHistoryCubit(
    { getOrder, getOrders } as Partial<IOrdersRepository> as IOrdersRepository,
    { follow } as Partial<OrderUpdates> as OrderUpdates,
  )
  const [hear, refresh] = follow.mock.lastCall!
  const shown = () => {
    const { inProgress, past } = cubit.state
    return [inProgress, past].map((orders) => orders.map(({ id }) => id).join(' '))
  }
  return { cubit, getOrder, getOrders, hear, refresh, shown }
}

test('the past waits for the end of what is in progress, and nothing is listed twice', async () => {
  const [a, b, c, d] = [orderOf('a', 'new'), orderOf('b', 'accepted'), orderOf('c', 'rejected'), orderOf('d', 'new')]
  const { cubit, getOrders, shown } = create([[[a]], [[b], true]], [[[orderOf('x', 'delivered', 'a'), c]], [[d], true]])
  await cubit.getFirstOrders()
  expect(shown()).toEqual(['a', ''])
  await cubit.getNextOrders()
  expect(shown()).toEqual(['a b', 'c'])
  await Promise.all([cubit.getNextOrders(), cubit.getNextOrders()])
  expect(shown()).toEqual(['a b', 'c d'])
  await cubit.getNextOrders()
  expect(getOrders).toHaveBeenCalledTimes(4)
})

test('orders without a number of their own are told apart', async () => {
  const [a, b] = [orderOf('a', 'delivered', null), orderOf('b', 'delivered', null)]
  const { cubit, shown } = create([[[a], true]], [[[b], true]])
  await cubit.getFirstOrders()
  expect(shown()).toEqual(['a', 'b'])
})

test('a page that fails takes nothing away and is asked for again; a failed start is an error', async () => {
  const past: Page[] = [[[orderOf('a', 'delivered')]]]
  const { cubit, shown } = create([[[], true]], past)
  await cubit.getFirstOrders()
  await cubit.getNextOrders()
  expect(shown()).toEqual(['', 'a'])
  past.push([[orderOf('b', 'delivered')], true])
  await cubit.getNextOrders()
  expect(shown()).toEqual(['', 'a b'])
  past.length = 0
  await cubit.getFirstOrders()
  expect(cubit.state.status).toBe('failed')
})

test('what was asked for with other filters does not count, and a new list waits for none of it', async () => {
  const { cubit, getOrders, shown } = create(
    [[[], true]],
    [[[orderOf('a', 'delivered')]], [[orderOf('b', 'delivered')], true]],
  )
  await cubit.getFirstOrders()
  let answer = (_page: { value: { orders: OrderModel[]; isLast: boolean } }) => {}
  const late = new Promise<Parameters<typeof answer>[0]>((resolve) => (answer = resolve))
  getOrders.mockReturnValueOnce(late).mockReturnValueOnce(late)
  const asked = [cubit.getNextOrders(), cubit.getFirstOrders()]
  const filter = OrderHistoryFilter.none.copyWith({ orderWithDebt: true })
  await cubit.getFirstOrders(filter)
  expect(getOrders.mock.lastCall?.[0].filter).toBe(filter)
  await cubit.getNextOrders()
  answer({ value: { orders: [orderOf('old', 'delivered')], isLast: true } })
  await Promise.all(asked)
  expect(shown()).toEqual(['', 'a b'])
})

test('an order that ends meanwhile becomes one of the past', async () => {
  const inProgress = ['a', 'b', 'c', 'd'].map((id) => orderOf(id, 'new'))
  const { cubit, getOrder, hear, refresh, shown } = create([[inProgress, true]], [[[orderOf('e', 'delivered')], true]])
  await cubit.getFirstOrders()
  getOrder.mockImplementation(async (id) => ({ value: orderOf(id, id === 'd' ? 'new' : 'cancelled_by_customer') }))
  hear(orderOf('a', 'delivered'))
  expect(shown()).toEqual(['b c d', 'a e'])
  hear(orderOf('b', 'cancelled'))
  expect(shown()).toEqual(['c d', 'b a e'])
  await refresh()
  expect(shown()).toEqual(['d', 'c b a e'])
})
