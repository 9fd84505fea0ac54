import { beforeEach, expect, test, vi } from 'vitest'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { getOrderFromJson } from '@/app/features/order/data/models/order_model'
import { OrdersInProgressCubit } from '@/app/features/order/presentation/cubit/orders_in_progress_cubit'
import { returnFromYappy } from './finish_yappy_payment'
import { followYappyPayment } from './follow_yappy_payment'

const { router } = ZuviRouter
const clearCart = vi.fn()
const removeCanceledYappyOrder = vi.fn()
const opened = vi.fn<(extra: unknown) => null>(() => null)
const payment = { id: 'o1', cancelUrl: 'https://zuvi.example/fail', successUrl: 'https://zuvi.example/ok?status=paid' }

beforeEach(() => {
  vi.clearAllMocks()
  injector.registerSingleton(CartCubit, { clearCart } as never)
  const orders = [
    getOrderFromJson({ _id: 'o1', type: 'merchant', order_status: 'new', metadata: { api_version: 'v3' } }),
  ]
  const inProgress = { removeCanceledYappyOrder, getOrders: async () => {}, state: orders }
  injector.registerSingleton(OrdersInProgressCubit, inProgress as never)
  router.routes = ['/home', '/market_checkout', '/order/:id'].map((path) => ({
    path,
    build: ({ extra }) => (path === '/order/:id' ? opened(extra) : null),
    children: path === '/market_checkout' ? [{ path: 'yappy', build: () => null }] : undefined,
  }))
  router.go('/home')
  void router.push('/market_checkout')
  void router.push('/market_checkout/yappy', { extra: {} as never })
})

test.each([
  [payment.successUrl, '/order/o1'],
  [payment.cancelUrl, '/market_checkout'],
  [`${payment.successUrl}&status=canceled`, '/market_checkout'],
  ['https://bank.example/order/error/7', '/market_checkout'],
  ['https://bridge.example/pay', '/market_checkout'],
  ['https://bank.example/confirm', '/market_checkout/yappy'],
])('%s leads from the payment to %s', (address, location) => {
  vi.spyOn(AppEndpoints, 'yappyBridges', 'get').mockReturnValue(['https://bridge.example', ''])
  followYappyPayment(address, payment)
  expect(ZuviRouter.actualPath()).toBe(location)
  expect(clearCart).toHaveBeenCalledTimes(location === '/order/o1' ? 1 : 0)
  expect(removeCanceledYappyOrder).toHaveBeenCalledTimes(location === '/market_checkout' ? 1 : 0)
})

test("the bank's link ends the payment that it returns to, and opens the order in any case", async () => {
  await returnFromYappy('o1', () => true)
  expect(router.state.map(({ location }) => location)).toEqual(['/home', '/order/o1'])
  expect(clearCart).toHaveBeenCalledTimes(1)
  for (const id of ['o1', 'o2']) {
    router.go('/home')
    await returnFromYappy(id, () => true)
    expect(router.state.map(({ location }) => location)).toEqual(['/home', `/order/${id}`])
  }
  // Only the orders under way tell which generation of the backend has theirs.
  expect(opened.mock.calls.map(([extra]) => Object(extra).api_version)).toEqual(['v2', 'v3', undefined])
  expect(clearCart).toHaveBeenCalledTimes(1)
})
