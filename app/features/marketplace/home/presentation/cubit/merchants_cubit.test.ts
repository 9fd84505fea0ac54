import { beforeEach, expect, test, vi } from 'vitest'
import { ServerFailure } from '@/app/core/error/failures'
import { AppMembershipsCubit } from '@/app/features/marketplace/memberships/presentation/cubit/app_memberships_cubit'
import { businessTypes } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import { FilterModel } from '@/app/features/marketplace/merchants/data/models/filter_model'
import { MerchantListModel } from '@/app/features/marketplace/merchants/data/models/merchant_list_model'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { MerchantsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchants_repository'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { MerchantsCubit } from './merchants_cubit'
import type { MerchantsState } from './merchants_state'

const restaurants = businessTypes[1]!
const pizza = new CategoryModel({ id: 'p', businessType: restaurants.id, name: 'Pizza' })

/** A page holds merchants named by its letters. */
const page = (names: string, hasReachedMax = false): Result<MerchantListModel> => {
  const merchants = names.split('').map((_id) => MerchantModel.fromJson({ _id }))
  return { value: new MerchantListModel({ merchants, hasReachedMax }) }
}
const failure = { failure: new ServerFailure() }

let asked: string[]
let answers: ((result: Result<MerchantListModel>) => void)[]
let cubit: MerchantsCubit
let states: MerchantsState[]

beforeEach(() => {
  asked = []
  answers = []
  const ask = (id: string, number: number) => {
    asked.push(`${id === pizza.id ? 'pizza' : 'all'} ${number}`)
    return new Promise<Result<MerchantListModel>>((resolve) => void answers.push(resolve))
  }
  const repository = new MerchantsRepository(null!)
  vi.spyOn(repository, 'getMerchantsByBusinessTypeAndPage').mockImplementation(({ id }, _, number) => ask(id, number))
  vi.spyOn(repository, 'getMerchantsByCategoryAndPage').mockImplementation(({ id }, _, number) => ask(id, number))
  const memberships = new AppMembershipsCubit(null!)
  vi.spyOn(memberships, 'getAppMemberships').mockResolvedValue()
  cubit = new MerchantsCubit(repository, memberships)
  states = []
  cubit.listen((state) => states.push(state))
})

async function answer(request: number, result: Result<MerchantListModel>) {
  answers[request]!(result)
  await new Promise(setImmediate)
}
const shown = () => cubit.state.merchants.map(({ id }) => id).join('')
const heard = () => states.splice(0).map(({ status }) => status)

test('pages make one list without repetitions, one at a time, until the end', async () => {
  const next = () => void cubit.getNextPage()
  void cubit.getMerchantsByBusinessTypeAndPage(restaurants)
  await answer(0, page('ab'))
  next()
  next()
  await answer(1, page('bcc'))
  expect(shown()).toBe('abc')
  expect(heard()).toEqual(['loading', 'loaded', 'loading', 'loaded'])

  next()
  await answer(2, page(''))
  next()
  next()
  expect(asked).toEqual(['all 1', 'all 2', 'all 3'])
  expect(cubit.state).toMatchObject({ hasReachedMax: true })
})

test('what was asked before the list began anew is dropped, errors too', async () => {
  void cubit.getMerchantsByBusinessTypeAndPage(restaurants)
  void cubit.getMerchantsByCategoryAndPage(pizza)
  void cubit.emitFromPullToRefresh(restaurants)
  expect(asked).toEqual(['all 1', 'pizza 1', 'pizza 1'])
  await answer(2, page('p'))
  await answer(0, page('ab'))
  await answer(1, failure)
  expect(shown()).toBe('p')
  void cubit.getNextPage()
  expect(asked.at(-1)).toBe('pizza 2')
})

test('who returns to the app sees the same pages, fresh, and keeps the old ones if one of them fails', async () => {
  void cubit.getMerchantsByBusinessTypeAndPage(restaurants)
  await answer(0, page('ab'))
  void cubit.getNextPage()
  await answer(1, page('cd'))
  heard()
  void cubit.refreshInPlace(restaurants)
  await answer(2, page('xb'))
  expect(shown()).toBe('abcd')
  await answer(3, page('cy', true))
  expect(shown()).toBe('xbcy')
  expect(heard()).toEqual(['loaded'])

  void cubit.refreshInPlace(restaurants)
  await answer(4, page('z'))
  await answer(5, failure)
  expect(shown()).toBe('xbcy')
  expect(asked.slice(2)).toEqual(['all 1', 'all 2', 'all 1', 'all 2'])
})

test('a new filter loads the list anew, the same one does not', async () => {
  const yappy = new FilterModel().copyWith({ yappy: true })
  void cubit.setFilters(yappy)
  void cubit.getMerchantsByCategoryAndPage(pizza)
  void cubit.setFilters(new FilterModel().copyWith({ yappy: true }))
  expect(asked).toEqual(['pizza 1'])
  void cubit.setFilters(new FilterModel())
  expect(asked).toEqual(['pizza 1', 'pizza 1'])
})

test('after an error a new attempt begins at the first page and is shown after a moment of loading', async () => {
  void cubit.getMerchantsByBusinessTypeAndPage(restaurants)
  await answer(0, page('ab'))
  void cubit.getNextPage()
  await answer(1, failure)
  expect(cubit.state.status).toBe('failed')

  vi.useFakeTimers({ toFake: ['setTimeout'] })
  void cubit.emitFromError(restaurants)
  expect(cubit.state.status).toBe('failed')
  await answer(2, page('a'))
  expect([cubit.state.status, shown()]).toEqual(['loading', ''])
  await vi.advanceTimersByTimeAsync(1000)
  vi.useRealTimers()
  expect([cubit.state.status, shown()]).toEqual(['loaded', 'a'])
  expect(asked).toEqual(['all 1', 'all 2', 'all 1'])
})
