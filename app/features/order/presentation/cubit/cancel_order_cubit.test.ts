import { expect, test, vi } from 'vitest'
import { NoInternetFailure, OrderAlreadyCancelledFailure, ServerFailure } from '@/app/core/error/failures'
import { getOrderFromJson } from '../../data/models/order_model'
import type { ICancelOrderRepository } from '../../data/repositories/cancel_order_repository'
import type { IOrdersRepository } from '../../data/repositories/orders_repository'
import { CancelOrderCubit } from './cancel_order_cubit'

const orderOf = (order_status: string) => getOrderFromJson({ type: 'merchant', order_status })!
const order = orderOf('new')
const done = { value: undefined }
const noAnswer = { failure: new NoInternetFailure() }
const tooLate = { failure: new OrderAlreadyCancelledFailure() }
const refused = { failure: new ServerFailure('400') }
const cancelled = { value: orderOf('cancelled_by_customer') }

test.each([
  ['cancelled', done, noAnswer],
  ['cancelled', noAnswer, cancelled],
  ['cancelled', tooLate, cancelled],
  ['too late', tooLate, { value: orderOf('accepted') }],
  ['too late', tooLate, noAnswer],
  ['failed', refused, noAnswer],
  ['unknown', noAnswer, { value: order }],
  ['unknown', noAnswer, noAnswer],
] as const)(
  'an order counts as %s by what has become of it, also when no reasons came',
  async (told, answer, found) => {
    const cubit = new CancelOrderCubit(
      {
        cancelOrder: async () => answer,
        getReasonsForCancelingOrder: async () => noAnswer,
      } as Partial<ICancelOrderRepository> as ICancelOrderRepository,
      { getOrder: async () => found } as Partial<IOrdersRepository> as IOrdersRepository,
    )
    expect(await cubit.cancelOrder(order)).toBe(told)
  },
)

test.each([
  ['cancelled', done, 3000],
  ['unknown', noAnswer, 12_000],
])('that an order is %s is told before what takes long', async (told, answer, ms) => {
  vi.useFakeTimers()
  const never = () => new Promise<never>(() => {})
  const cubit = new CancelOrderCubit(
    { cancelOrder: async () => answer, getReasonsForCancelingOrder: never } as unknown as ICancelOrderRepository,
    { getOrder: never } as unknown as IOrdersRepository,
  )
  const cancelling = cubit.cancelOrder(order)
  await vi.advanceTimersByTimeAsync(ms)
  expect(await Promise.race([cancelling, Promise.resolve('still waiting')])).toBe(told)
})

test("the customer's own words count only for a reason of their own, and from 10 letters on", async () => {
  const sent: string[] = []
  const cubit = new CancelOrderCubit(
    {
      sendReasonForCancelingOrder: async (_order: unknown, reason: string) => (sent.push(reason), done),
    } as unknown as ICancelOrderRepository,
    {} as IOrdersRepository,
  )
  expect(cubit.state.canSend).toBe(false)
  cubit.setSelectedReason('Otros')
  cubit.setOtherReason('123456789')
  expect(cubit.state.canSend).toBe(false)
  cubit.setOtherReason('1234567890')
  expect(cubit.state.canSend).toBe(true)
  await cubit.sendReasonForCancelingOrder(order)
  cubit.setSelectedReason('Ya no la necesito')
  expect(cubit.state.canSend).toBe(true)
  await cubit.sendReasonForCancelingOrder(order)
  expect(sent).toEqual(['Otros - 1234567890', 'Ya no la necesito'])
})
