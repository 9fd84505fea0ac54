import { expect, test, vi } from 'vitest'
import { ErrorCodesModel } from '@/app/core/error/error_codes_model'
import { GenericErrorCodeFailure, ServerFailure, StoreOutOfCoverageFailure } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import type { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import type { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { MarketFareModel } from '../../data/models/market_fare_model'
import { MarketcheckoutfareCubit } from './marketcheckoutfare_cubit'
import * as states from './marketcheckoutfare_state'

function create(...answers: Result<MarketFareModel>[]) {
  const asked = vi.fn(async () => answers.shift() ?? { failure: new ServerFailure() })
  const cart = { apisVersion: EnumApisVersion.v2, cartItems: [], merchant: { id: 'shop' }, listen: vi.fn() }
  const cards = { getAllCardsKeepingSelected: vi.fn(async () => {}) }
  const cubit = new MarketcheckoutfareCubit(
    { getMarketFare: asked },
    cart as unknown as CartCubit,
    cards as unknown as CardListCubit,
  )
  return { cubit, asked, cart }
}
const fareOf = (total: number) => ({ value: MarketFareModel.fromJson({ total }) })

test('a fare is asked for again when cart, place or account have changed on its way, and only the last counts', async () => {
  const { cubit, asked } = create(fareOf(5), fareOf(6))
  await preferences.set({ latitude: 8 })
  const first = cubit.getMarketFare()
  void preferences.set({ latitude: 9 })
  await Promise.all([first, cubit.getMarketFare()])
  expect(asked).toHaveBeenCalledTimes(2)
  expect(cubit.state).toEqual(new states.MarketcheckoutfareStateLoaded(fareOf(6).value))
  expect(cubit.isUpToDate).toBe(true)
  await preferences.set({ latitude: 10 })
  expect(cubit.isUpToDate).toBe(false)
  await preferences.set({ latitude: 9 })
  vi.useFakeTimers({ now: Date.now() + 3_600_000 })
  expect(cubit.isUpToDate).toBe(false)
})

test('a customer who leaves takes the fare along, and nobody waits for it', async () => {
  const { cubit, asked } = create(fareOf(5), fareOf(6), fareOf(7))
  const running = cubit.getMarketFare()
  cubit.forgetCustomer()
  await running
  expect(asked).toHaveBeenCalledTimes(1)
  expect(cubit.state).toBeInstanceOf(states.MarketcheckoutfareStateLoading)

  void cubit.getMarketFare()
  cubit.forgetCustomer()
  await cubit.getMarketFare()
  expect(cubit.state).toEqual(new states.MarketcheckoutfareStateLoaded(fareOf(7).value))
})

test('a refusal for a new place says so, once', async () => {
  const tooFar = { failure: new StoreOutOfCoverageFailure() }
  const { cubit } = create(tooFar, tooFar)
  await cubit.getMarketFare({ fromCheckoutLocationListener: true })
  expect(cubit.state).toEqual(new states.MarketcheckoutfareStateError(tooFar.failure, true))
  await cubit.getMarketFare()
  expect(cubit.state).toEqual(new states.MarketcheckoutfareStateError(tooFar.failure, false))
})

test('a configured refusal without a shop to return to is still a refusal', async () => {
  const dialog = ErrorCodesModel.fromJson({ title: 'Llueve' })
  const { cubit, cart } = create({ failure: new GenericErrorCodeFailure(dialog) })
  Object.assign(cart, { merchant: undefined })
  await cubit.getMarketFare()
  expect(cubit.state).toBeInstanceOf(states.MarketcheckoutfareStateError)
})
