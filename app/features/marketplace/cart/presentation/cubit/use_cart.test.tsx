// @vitest-environment happy-dom
import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, test, vi } from 'vitest'
import { RootCubitProvider } from '@/app/core/cubit/cubit_provider'
import { injector } from '@/app/core/DI/service_locator'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { CartCubit } from './cart_cubit'
import { useCart } from './use_cart'

test.for([
  [4.99, true],
  [5, false],
  // As the sum of 2.8, 1.1 and 1.1 comes out.
  [4.999999999999999, false],
] as const)('%d is below a minimum of 5: %s', async ([price, isBelow]) => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
  const merchant = MerchantModel.fromJson({ _id: 'm', settings: { delivery_minimum_order_amount: 5 } })
  const cart = new CartCubit({ getCart: async () => ({}), upsertCart: async () => ({}) } as never, null!)
  Object.assign(cart, { merchant, price })
  injector.registerSingleton(CartCubit, cart)
  const Answer = () => String(useCart().isBelowMinimum)
  const root = createRoot(document.body)
  await act(async () =>
    root.render(
      <RootCubitProvider>
        <Answer />
      </RootCubitProvider>,
    ),
  )
  expect(document.body.textContent).toBe(String(isBelow))
  await act(async () => root.unmount())
})
