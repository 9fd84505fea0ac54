import { beforeEach, expect, test, vi } from 'vitest'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { OrdersInProgressCubit } from '@/app/features/order/presentation/cubit/orders_in_progress_cubit'
import { OrderCreationCubit } from '../presentation/cubit/order_creation_cubit'
import { OrderCreationStateLoaded } from '../presentation/cubit/order_creation_state'
import { returnFromYappy } from './finish_yappy_payment'
import { followYappyPayment } from './follow_yappy_payment'

const { router } = ZuviRouter
const clearCart = vi.fn()
const removeCanceledYappyOrder = vi.fn()
const payment = { id: 'o1', cancelUrl: 'https://zuvi.example/fail', successUrl: 'https://zuvi.example/ok?status=paid' }

beforeEach(() => {
  // The mocks are shared by all tests, so their counts have to start from zero each time.
  vi.clearAllMocks()
  injector.registerSingleton(CartCubit, { clearCart } as never)
  injector.registerSingleton(OrdersInProgressCubit, { removeCanceledYappyOrder } as never)
  injector.registerSingleton(OrderCreationCubit, {
    state: new OrderCreationStateLoaded({ id: 'o1' } as never),
  } as never)
  router.routes = ['/home', '/market_checkout', '/order/:id'].map((path) => ({
    path,
    build: () => null,
    children: path === '/market_checkout' ? [{ path: 'yappy', build: () => null }] : undefined,
  }))
  // Drops whatever the previous test left on the stack before the checkout and the payment page
  // are pushed again.
  router.go('/home')
  void router.push('/market_checkout')
  void router.push('/market_checkout/yappy', { extra: {} as never })
})

// The third address begins like the success address but speaks of a cancellation, and that wins.
// The last one matches nothing, so the payment page stays and neither mock is called.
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

test('a payment that has been given up closes nothing that has opened since', () => {
  // With the payment page gone, isPaying is false and both addresses are ignored, so the dialog
  // stays on top.
  router.pop()
  void router.show(() => 'Orden cancelada', { kind: 'dialog' })
  for (const address of [payment.cancelUrl, payment.successUrl]) followYappyPayment(address, payment)
  expect(router.top?.content).toBe('Orden cancelada')
})

test("the bank's link ends the payment that it returns to, and opens the order in any case", () => {
  // The order just created is o1, so o2 merely opens over the payment. Popping it uncovers the
  // payment page again, with the cart untouched.
  returnFromYappy('o2')
  expect(ZuviRouter.actualPath()).toBe('/order/o2')
  router.pop()
  expect(ZuviRouter.actualPath()).toBe('/market_checkout/yappy')
  expect(clearCart).not.toHaveBeenCalled()
  // Now the id matches while the payment page is open: the cart is cleared, the stack goes back to
  // its first page and the order opens over that.
  returnFromYappy('o1')
  expect(router.state.map(({ location }) => location)).toEqual(['/home', '/order/o1'])
  expect(clearCart).toHaveBeenCalledTimes(1)
  router.go('/home')
  // The id still matches, but no payment page is open. The order opens all the same, and the count
  // stays at 1 because the cart is not cleared a second time.
  returnFromYappy('o1')
  expect(router.state.map(({ location }) => location)).toEqual(['/home', '/order/o1'])
  expect(clearCart).toHaveBeenCalledTimes(1)
})
