import { beforeEach, expect, test, vi } from 'vitest'
import { MerchantEmptyFailure, ServerFailure } from '@/app/core/error/failures'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { IMerchantDetailsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchant_details_repository'
import { SelectedMerchantCubit } from '@/app/features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import { wait } from '@/app/utils/time/wait'
import { DeeplinksCubit } from './deeplinks_cubit'
import {
  DeeplinksStateCategoryState,
  DeeplinksStateError,
  DeeplinksStateInitial,
  DeeplinksStateLoaded,
  type DeeplinksState,
} from './deeplinks_state'

const getMerchantById = vi.fn<IMerchantDetailsRepository['getMerchantById']>()
const getMerchantByIdQuery = vi.fn<IMerchantDetailsRepository['getMerchantByIdQuery']>()
const repository = { getMerchantById, getMerchantByIdQuery } as unknown as IMerchantDetailsRepository
const merchantOf = (json: object) => MerchantModel.fromJson({ _id: 'm1', ...json })

let selected: SelectedMerchantCubit
let deeplinks: DeeplinksCubit
let states: DeeplinksState[]

beforeEach(() => {
  vi.useFakeTimers()
  getMerchantById.mockReset()
  getMerchantByIdQuery.mockReset()
  selected = new SelectedMerchantCubit(repository)
  deeplinks = new DeeplinksCubit(repository, selected)
  states = []
  deeplinks.listen((state) => states.push(state))
})

test('a merchant that delivers here keeps what only its own record tells', async () => {
  getMerchantById.mockResolvedValue({
    value: merchantOf({ enabled: true, corporate_id: 'c1', isInTimeCatalog: false }),
  })
  getMerchantByIdQuery.mockResolvedValue({ value: merchantOf({ distance: 2 }) })
  await deeplinks.getMerchantById('m1')
  const merchant = merchantOf({ enabled: true, corporate_id: 'c1', isInTimeCatalog: false, distance: 2 })
  const found = new DeeplinksStateLoaded(merchant, true)
  expect(deeplinks.state).toEqual(found)
  // The page of another merchant may still be open.
  expect(selected.state.merchant).toBeUndefined()
  deeplinks.select(found)
  expect(selected.state.merchant).toEqual(merchant)
})

test.for([
  ['that is disabled', false, 0],
  ['that does not deliver here', true, 1],
] as const)('a merchant %s is selected as unavailable', async ([, enabled, questions]) => {
  getMerchantById.mockResolvedValue({ value: merchantOf({ enabled }) })
  getMerchantByIdQuery.mockResolvedValue({ failure: new MerchantEmptyFailure() })
  await deeplinks.getMerchantById('m1')
  await vi.advanceTimersByTimeAsync(0)
  expect(deeplinks.state).toEqual(new DeeplinksStateLoaded(merchantOf({ enabled }), false))
  deeplinks.select(deeplinks.state as DeeplinksStateLoaded)
  expect(selected.state.merchant?.isAvailable).toBe(false)
  expect(getMerchantByIdQuery).toHaveBeenCalledTimes(questions)
})

test('nothing is said of a merchant while it is not known whether it delivers here', async () => {
  getMerchantById.mockResolvedValue({ value: merchantOf({ enabled: true }) })
  getMerchantByIdQuery.mockResolvedValue({ failure: new ServerFailure() })
  const unknown = new DeeplinksStateError({ categoryError: false, businessTypeError: false })
  expect(await deeplinks.getMerchantById('m1')).toEqual(unknown)
  expect(deeplinks.state).toEqual(unknown)
})

test('a slow merchant does not take the place of the one asked for after it', async () => {
  getMerchantById.mockImplementation(async (id) => {
    if (id === 'slow') await wait(20)
    return { value: merchantOf({ _id: id, enabled: false }) }
  })
  const slow = deeplinks.getMerchantById('slow')
  await deeplinks.getMerchantById('m1')
  await vi.advanceTimersByTimeAsync(20)
  expect(await slow).toBeUndefined()
  expect(deeplinks.state).toMatchObject({ merchant: { id: 'm1' } })
})

test('a link that leads nowhere is told once the screens are there, unless another has come', async () => {
  void deeplinks.emitErrorForBussinessTypeDeepLink()
  await vi.advanceTimersByTimeAsync(999)
  expect(states).toEqual([new DeeplinksStateInitial()])
  await vi.advanceTimersByTimeAsync(1)
  expect(states.at(-1)).toEqual(new DeeplinksStateError({ categoryError: false, businessTypeError: true }))

  void deeplinks.emitErrorForBussinessTypeDeepLink()
  deeplinks.setNewCategory('b1', 'c1')
  await vi.advanceTimersByTimeAsync(1000)
  expect(deeplinks.state).toBeInstanceOf(DeeplinksStateCategoryState)
})
