// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest'
import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { ZuviRouter } from '@/app/core/routes/router'
import { getOrderFromJson } from '../data/models/order_model'
import { RatingCubit } from '../presentation/cubit/rating_cubit'
import { askForRating } from './ask_for_rating'

test('the question waits until the customer has paid, seen their order, typed, and closed what lies open', async () => {
  vi.useFakeTimers()
  await preferences.set({ isLogged: true })
  const rating = { state: { step: 'ready' }, getDataRatingAndGetFeedback: async () => {} }
  injector.registerSingleton(RatingCubit, rating as unknown as RatingCubit)
  const { router } = ZuviRouter
  const isAsked = async () => {
    await vi.advanceTimersByTimeAsync(11_000)
    return router.uppermost?.name === 'rating'
  }
  router.go('/market_checkout/yappy?order=1')
  void askForRating(getOrderFromJson({ type: 'merchant', order_status: 'delivered' })!)
  expect(await isAsked()).toBe(false)

  router.go('/order/new')
  expect(await isAsked()).toBe(false)

  router.go('/home')
  const field = document.body.appendChild(document.createElement('textarea'))
  field.focus()
  expect(await isAsked()).toBe(false)
  field.blur()
  void router.show(() => '¿Vaciar el carrito?', { kind: 'dialog' })
  expect(await isAsked()).toBe(false)
  router.pop()
  expect(await isAsked()).toBe(true)
})
