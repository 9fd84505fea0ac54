import { beforeEach, expect, test, vi } from 'vitest'
import { ServerFailure } from '@/app/core/error/failures'
import { businessTypes } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import {
  allBusinessTypes,
  BusinessTypeSearchGenericModel,
  type BusinessTypeSearchModel,
} from '../../data/models/business_type_search_model'
import { SearchHomePaginationModel } from '../../data/models/search_home_pagination_model'
import { SearchHomeRepositoryImpl } from '../../data/repositories/search_home_repository'
import { SearchCubit } from './search_cubit'
import type { SearchState } from './search_state'

const pizza = new CategoryModel({ id: 'pizza', businessType: businessTypes[1]!.id, name: 'Pizza' })

/** A page holds merchants named by its letters. */
const page = (names: string, nextIndex: number, hasReachedMax = false) =>
  new SearchHomePaginationModel<MerchantModel>().copyWith({
    iterable: names.split('').map((_id) => MerchantModel.fromJson({ _id })),
    nextIndex,
    hasReachedMax,
  })
const groups = (names: string): readonly BusinessTypeSearchModel[] => [
  new BusinessTypeSearchGenericModel<MerchantModel>(allBusinessTypes, []).copyWith({ pagination: page(names, 2) }),
  new BusinessTypeSearchGenericModel<MerchantModel>(businessTypes[1]!, [pizza]),
]

let asked: string[]
let answers: ((value: unknown) => void)[]
let cubit: SearchCubit
let states: SearchState<MerchantModel>[]

beforeEach(() => {
  asked = []
  answers = []
  const ask = (request: string) => {
    asked.push(request)
    return new Promise<never>((resolve) => void answers.push(resolve as never))
  }
  const remote = {
    searchMerchants: (_: unknown, text: string) => ask(text),
    searchMerchantsFromCategoryOrBusinessType: (id: string, page: number, text: string, type: string) =>
      ask(`${text} ${id || 'all'} ${page} ${type}`),
  }
  const broken = () => Promise.reject(new Error('The disk is full'))
  const repository = new SearchHomeRepositoryImpl(remote as never, { insertQuery: broken, getQueries: broken })
  vi.spyOn(console, 'error').mockImplementation(() => {})
  cubit = new SearchCubit(repository)
  states = []
  cubit.listen((state) => states.push(state))
})

const settle = () => new Promise(setImmediate)
async function answer(request: number, value: unknown) {
  answers[request]!(value instanceof ServerFailure ? Promise.reject(value) : value)
  await settle()
}
async function search(text: string) {
  void cubit.searchQuery(text)
  await settle()
}
const namesOf = (list?: SearchHomePaginationModel<MerchantModel>) => list?.iterable.map(({ id }) => id).join('')
const shown = () => {
  const { state } = cubit
  if (state.status !== 'loaded') return state.status
  return [
    ...state.businessTypes.map(({ pagination }) => namesOf(pagination)),
    namesOf(state.categoriesPagination.get('pizza')),
  ]
}

test('an older, slower answer never replaces a newer one', async () => {
  await search('pollo')
  await search('pizza')
  await answer(1, groups('ab'))
  await answer(0, groups('x'))
  expect(shown()).toEqual(['ab', '', undefined])

  void cubit.searchMerchantsFromBusinessType(0, false)
  void cubit.searchMerchantsFromCategory(pizza, true)
  await search('sushi')
  await answer(2, page('c', 3))
  await answer(3, new ServerFailure())
  expect(shown()).toBe('loading')
  // A tab that was opened just before is not filled with what the new search finds.
  void cubit.searchMerchantsFromBusinessType(1, true)
  await answer(4, groups('s'))
  expect(shown()).toEqual(['s', '', undefined])
  expect(asked).toEqual(['pollo', 'pizza', 'pizza all 2 none', 'pizza pizza 1 category', 'sushi'])
})

test('lists grow page by page, without repetitions and one request at a time', async () => {
  await search('pizza')
  await answer(0, groups('ab'))
  const { id } = businessTypes[1]!
  void cubit.searchMerchantsFromBusinessType(0, false)
  void cubit.searchMerchantsFromBusinessType(0, false)
  await answer(1, page('bc', 3, true))
  void cubit.searchMerchantsFromBusinessType(0, false)
  void cubit.searchMerchantsFromBusinessType(1, true)
  await answer(2, page('r', 2))
  void cubit.searchMerchantsFromCategory(pizza, true)
  await answer(3, page('p', 2))
  void cubit.searchMerchantsFromCategory(pizza, false)
  await answer(4, page('q', 3, true))
  expect(shown()).toEqual(['abc', 'r', 'pq'])
  void cubit.searchMerchantsFromCategory(pizza, true)
  expect(asked.slice(1)).toEqual([
    'pizza all 2 none',
    `pizza ${id} 1 businessType`,
    'pizza pizza 1 category',
    'pizza pizza 2 category',
  ])
})

test('the list that is seen first is filled, and one that failed can be opened again', async () => {
  await search('pizza')
  await answer(0, groups('').slice(1))
  await answer(1, page('r', 2))
  expect(shown()).toEqual(['r', undefined])

  void cubit.searchMerchantsFromCategory(pizza, true)
  void cubit.searchMerchantsFromBusinessType(0, false)
  await answer(2, new ServerFailure())
  expect(shown()).toBe('failed')
  await answer(3, page('s', 3))
  void cubit.searchMerchantsFromCategory(pizza, true)
  await answer(4, page('p', 2))
  expect(shown()).toEqual(['rs', 'p'])
})

test('a letter alone is not searched for', async () => {
  await search('p')
  expect(cubit.state).toMatchObject({ status: 'nothing' })
  expect(asked).toEqual([])
})

test('a retry keeps the error in sight until it has found something', async () => {
  await search('pizza')
  await answer(0, new ServerFailure())
  expect(cubit.state).toMatchObject({ status: 'failed', isRetrying: false })
  states.length = 0

  vi.useFakeTimers({ toFake: ['setTimeout'] })
  void cubit.retrySearch()
  await settle()
  expect(cubit.state).toMatchObject({ status: 'failed', isRetrying: true })
  await answer(1, groups('a'))
  expect(shown()).toBe('loading')
  await vi.advanceTimersByTimeAsync(2000)
  expect(shown()).toEqual(['a', '', undefined])
  expect(states.map(({ status }) => status)).toEqual(['failed', 'loading', 'loaded'])
})
