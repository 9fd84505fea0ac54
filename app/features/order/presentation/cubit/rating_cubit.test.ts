import { expect, test, vi } from 'vitest'
import { NoInternetFailure, ServerFailure } from '@/app/core/error/failures'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { wait } from '@/app/utils/time/wait'
import { FeedbackModel } from '../../data/models/feedback_model'
import { MarketOrderModel } from '../../data/models/market_order_model'
import { getOrderFromJson } from '../../data/models/order_model'
import { OrderRatingModel } from '../../data/models/order_rating_model'
import type { IRatingRepository } from '../../data/repositories/rating_repository'
import { OrderRatedCubit } from './order_rated_cubit'
import { RatingCubit } from './rating_cubit'

const offered = OrderRatingModel.fromJson({ 1: ['late'], 2: ['rude'], 3: ['slow'], 4: [], 5: ['kind', 'fast', 'kind'] })
const order = getOrderFromJson({ _id: 'o', order_id: 7, type: 'merchant', order_status: 'delivered' })!

async function create({ tips = { value: [1, 2.5] } }: { tips?: Result<readonly number[]> } = {}) {
  const repository = {
    getFeedback: vi.fn<IRatingRepository['getFeedback']>(async () => ({ value: undefined })),
    getBaksheesh: async () => tips,
    getCourierRaiting: async () => ({ value: offered }),
    getMarketRaiting: async () => ({ value: offered }),
    sendFeedback: vi.fn<IRatingRepository['sendFeedback']>(),
    sendFeedbackMerchant: vi.fn<IRatingRepository['sendFeedbackMerchant']>(async () => ({ value: undefined })),
  }
  const rated = new OrderRatedCubit()
  const cubit = new RatingCubit(repository, rated)
  await cubit.getDataRatingAndGetFeedback(order)
  return { cubit, repository, rated }
}

test('what can be said follows the stars, and few stars leave no tip', async () => {
  const { cubit } = await create()
  cubit.setStars('courier', 5)
  expect(cubit.state.tagsOf('courier')).toEqual(['kind', 'fast'])
  cubit.toggleTag('courier', 'fast')
  cubit.setTip(250)
  cubit.setStars('courier', 3)
  expect([cubit.state.courier.tags, cubit.state.tip]).toEqual([[], 250])
  cubit.setStars('merchant', 1)
  expect(cubit.state.tip).toBe(250)
  cubit.setStars('courier', 2)
  expect(cubit.state.tip).toBe(0)
})

test.each([
  [0, true],
  [99, false],
  [100, true],
  [5000, true],
  [5001, false],
])('a rating with a tip of %i cents can be sent: %s', async (tip, isAllowed) => {
  const { cubit } = await create()
  cubit.setStars('courier', 5)
  cubit.setTip(tip)
  expect(cubit.state.canSend(['courier'])).toBe(false)
  cubit.toggleTag('courier', 'kind')
  expect(cubit.state.canSend(['courier'])).toBe(isAllowed)
  expect(cubit.state.canSend(['courier', 'merchant'])).toBe(false)
  cubit.setStars('merchant', 4) // there is nothing to choose
  expect(cubit.state.canSend(['courier', 'merchant'])).toBe(isAllowed)
})

test('an order is rated once, both parties with the tip that was shown', async () => {
  const { cubit, repository, rated } = await create()
  const told = vi.fn()
  rated.listen(told)
  cubit.setStars('courier', 5)
  cubit.toggleTag('courier', 'fast')
  cubit.toggleTag('courier', 'kind')
  cubit.setTip(250)
  cubit.setStars('merchant', 4)
  cubit.setComment('merchant', 'Cold')

  repository.sendFeedbackMerchant.mockResolvedValueOnce({ failure: new ServerFailure() })
  expect(await cubit.sendFeedback(order)).toBe(false)
  expect(cubit.mayHaveArrived(order)).toBe(false)
  const sent = await Promise.all([cubit.sendFeedback(order), cubit.sendFeedback(order)])
  expect(sent).toEqual([true, false])
  expect(await cubit.sendFeedback(order)).toBe(false)
  expect(repository.sendFeedbackMerchant).toHaveBeenCalledTimes(2)
  const [merchant, courier] = repository.sendFeedbackMerchant.mock.lastCall!
  const common = { order_id: '7', rating_type: 'STARS', amount: 2.5 }
  expect(courier.toJSON()).toEqual({ ...common, rating: 5, tags: ['kind', 'fast'], comment: '' })
  expect(merchant.toJSON()).toEqual({ ...common, rating: 4, tags: [], comment: 'Cold' })
  expect(order).toBeInstanceOf(MarketOrderModel)
  expect(cubit.state.feedback?.rating).toBe(4)
  await vi.waitFor(() => expect(told).toHaveBeenCalledExactlyOnceWith('o'))
})

test('a rating that is refused because there is one shows that one', async () => {
  const { cubit, repository } = await create()
  const feedback = new FeedbackModel({ orderId: '7', rating: 4, ratingType: 'STARS', amount: 0, tags: [], comment: '' })
  repository.sendFeedbackMerchant.mockResolvedValue({ failure: new ServerFailure('409') })
  repository.getFeedback.mockResolvedValue({ value: feedback })
  expect(await cubit.sendFeedback(order)).toBe(false)
  expect(cubit.state).toMatchObject({ step: 'ready', feedback })
})

test('a rating whose answer is lost goes out again only when it is known not to have arrived', async () => {
  const { cubit, repository, rated } = await create()
  const told = vi.fn()
  rated.listen(told)
  cubit.setStars('courier', 5)
  cubit.setTip(250)
  const { getFeedback, sendFeedbackMerchant } = repository
  sendFeedbackMerchant.mockResolvedValue({ failure: new NoInternetFailure() })
  getFeedback.mockResolvedValue({ failure: new NoInternetFailure() })
  expect(await cubit.sendFeedback(order)).toBe(false)
  expect(cubit.mayHaveArrived(order)).toBe(true)
  expect(await cubit.sendFeedback(order)).toBe(false)
  expect(sendFeedbackMerchant).toHaveBeenCalledOnce()

  getFeedback.mockResolvedValue({ value: undefined })
  expect(await cubit.sendFeedback(order)).toBe(false)
  expect(sendFeedbackMerchant).toHaveBeenCalledTimes(2)

  const feedback = { orderId: '7', rating: 5, ratingType: 'STARS', amount: 2.5, tags: [], comment: '' }
  getFeedback.mockResolvedValue({ value: new FeedbackModel(feedback) })
  // What is said now comes too late, so it must not pass for sent.
  cubit.setStars('courier', 1)
  expect(await cubit.sendFeedback(order)).toBe(false)
  expect(sendFeedbackMerchant).toHaveBeenCalledTimes(2)
  expect(cubit.state).toMatchObject({ step: 'ready', feedback })
  expect(told).toHaveBeenCalledExactlyOnceWith('o')
})

test('what still loads does not open the question again while its answer is sent', async () => {
  const { cubit, repository } = await create()
  repository.getFeedback.mockImplementationOnce(() => wait(5).then(() => ({ value: undefined })))
  const late = cubit.getDataRatingAndGetFeedback(order)
  await cubit.getDataRatingAndGetFeedback(order)
  repository.sendFeedbackMerchant.mockReturnValue(new Promise(() => {}))
  void cubit.sendFeedback(order)
  await late
  expect(cubit.state.step).toBe('sending')
})

test('without everything that it needs the question can only be asked later', async () => {
  const { cubit } = await create({ tips: { failure: new ServerFailure() } })
  expect(cubit.state.step).toBe('failed')
  expect(await cubit.sendFeedback(order)).toBe(false)
})
