import { expect, test } from 'vitest'
import { OrderAlreadyCancelledFailure, ServerFailure } from '@/app/core/error/failures'
import { getOrderFromJson } from '../../data/models/order_model'
import type { ICancelOrderRepository } from '../../data/repositories/cancel_order_repository'
import { CancelOrderCubit } from './cancel_order_cubit'

const order = getOrderFromJson({ type: 'merchant', order_status: 'new' })!
const done = { value: undefined }

test('an order is cancelled also when no reasons came, and not when it is too late', async () => {
  const outcomes = [done, { failure: new OrderAlreadyCancelledFailure() }, { failure: new ServerFailure() }]
  const cubit = new CancelOrderCubit({
    cancelOrder: async () => outcomes.shift()!,
    getReasonsForCancelingOrder: async () => ({ failure: new ServerFailure() }),
  } as unknown as ICancelOrderRepository)
  expect(await cubit.cancelOrder(order)).toBe('cancelled')
  expect(await cubit.cancelOrder(order)).toBe('too late')
  expect(await cubit.cancelOrder(order)).toBe('failed')
})

test("the customer's own words count only for a reason of their own, and from 10 letters on", async () => {
  const sent: string[] = []
  const cubit = new CancelOrderCubit({
    sendReasonForCancelingOrder: async (_order: unknown, reason: string) => (sent.push(reason), done),
  } as unknown as ICancelOrderRepository)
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
