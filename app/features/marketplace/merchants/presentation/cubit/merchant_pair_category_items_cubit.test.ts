import { expect, test, vi } from 'vitest'
import { ServerFailure } from '@/app/core/error/failures'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { EnumMerchantDetailsFilters, MerchantDetailsFilters } from '../../data/models/merchant_details_filters'
import { MerchantModel } from '../../data/models/merchant_model'
import { MerchantPairCategoryItems } from '../../data/models/merchant_pair_category_items'
import {
  MerchantPairCategoryItemsCubit,
  type MerchantPairCategoryItemsState,
} from './merchant_pair_category_items_cubit'

const { v2, v3 } = EnumApisVersion

const product = (name: string, price: number, sale_price?: number) => ({
  _id: name,
  corporate_id: 'c',
  parent_item: name,
  enabled: true,
  name,
  price,
  sale_price,
  is_sale: sale_price !== undefined,
})
const products = [product('banana', 10, 4), product('Apple', 5), product('cereal', 7)]
const category = (name: string, order: number) =>
  MerchantPairCategoryItems.fromJson({
    _id: name,
    name,
    order,
    products,
    subcategories: ['b', 'C', 'a'].map((name) => ({ _id: name, corporate: 'c', parent_id: 'p', name, products })),
  })
const catalogue = [category('Z', 4), category('A', 8)]
const merchantOf = (version?: EnumApisVersion) =>
  MerchantModel.fromJson({ _id: 'm', settings: version && { metadata: { api_version: version } } })

const emptyCart = { cartItems: [] as unknown[], apisVersion: v3 }

function create(cart = emptyCart) {
  const getMerchantPairCategoryItems = vi.fn(
    async (_merchant: MerchantModel, _id: string): Promise<Result<readonly MerchantPairCategoryItems[]>> => ({
      value: catalogue,
    }),
  )
  const repository = { getMerchantById: vi.fn(), getMerchantByIdQuery: vi.fn(), getMerchantPairCategoryItems }
  const cubit = new MerchantPairCategoryItemsCubit(repository, { restored: Promise.resolve(), ...cart })
  const states: MerchantPairCategoryItemsState[] = []
  cubit.listen((state) => states.push(state))
  return { cubit, states, getMerchantPairCategoryItems }
}

test('a catalogue is asked for once at a time, and again after it failed', async () => {
  const { cubit, states, getMerchantPairCategoryItems } = create()
  getMerchantPairCategoryItems.mockResolvedValueOnce({ failure: new ServerFailure() })
  const load = () => cubit.getMerchantPairCategoryItems(merchantOf(), 'm')
  await Promise.all([load(), load()])
  await load()
  expect(getMerchantPairCategoryItems).toHaveBeenCalledTimes(2)
  expect(cubit.state.listCategory).toBe(catalogue)
  getMerchantPairCategoryItems.mockResolvedValueOnce({ failure: new ServerFailure('404') })
  await load()
  const told = ['loading', 'failed', 'loading', 'loaded', 'loading', 'missing']
  expect(states.map(({ status }) => status)).toEqual(told)
})

test('a merchant that turns out to belong to the other generation is asked there, and only that answer counts', async () => {
  const { cubit, getMerchantPairCategoryItems } = create()
  let failLate = () => {}
  getMerchantPairCategoryItems.mockReturnValueOnce(
    new Promise((resolve) => (failLate = () => resolve({ failure: new ServerFailure() }))),
  )
  const early = cubit.getMerchantPairCategoryItems(merchantOf(v3), 'm')
  await cubit.getMerchantPairCategoryItems(merchantOf(v2), 'm')
  failLate()
  await early
  expect(cubit.state).toMatchObject({ status: 'loaded', listCategory: catalogue })
})

test.for([
  { cart: { cartItems: [], apisVersion: v2, merchant: { id: 'm' } }, merchant: v3, asked: v3 },
  { cart: { cartItems: [1], apisVersion: v2, merchant: { id: 'm' } }, merchant: v3, asked: v2 },
  { cart: { cartItems: [1], apisVersion: v3 }, merchant: v2, asked: v3 },
  { cart: { cartItems: [1], apisVersion: v3, merchant: { id: 'other' } }, merchant: v2, asked: v2 },
  { cart: { cartItems: [1], apisVersion: v3, merchant: { id: 'm' } }, merchant: undefined, asked: undefined },
])('the cart decides the version only for what can join it: $asked for $cart', async ({ cart, merchant, asked }) => {
  const { cubit, getMerchantPairCategoryItems } = create(cart)
  await cubit.getMerchantPairCategoryItems(merchantOf(merchant), 'm')
  expect(getMerchantPairCategoryItems.mock.lastCall![0].settings?.metadata?.apiVersion).toBe(asked)
})

test('an order that is chosen while the catalogue loads is applied when it is there', async () => {
  const { cubit } = create()
  const loading = cubit.getMerchantPairCategoryItems(merchantOf(), 'm')
  await cubit.filter(new MerchantDetailsFilters().copyWith({ principalFilters: priceHighToLow }))
  await loading
  const [first] = cubit.state.listCategory
  expect(first?.products.map(({ name }) => name)).toEqual(['cereal', 'Apple', 'banana'])
})

const { alphabeticallyAZ, alphabeticallyZA, priceHighToLow, priceLowToHigh } = EnumMerchantDetailsFilters

test.for([
  [alphabeticallyAZ, 'Apple banana cereal', 'a b C', 'Apple banana cereal'],
  [alphabeticallyZA, 'cereal banana Apple', 'C b a', 'cereal banana Apple'],
  [priceLowToHigh, 'banana Apple cereal', 'b C a', 'Apple cereal banana'],
  [priceHighToLow, 'cereal Apple banana', 'b C a', 'banana cereal Apple'],
] as const)('%s', async ([principalFilters, ofCategory, subcategories, ofSubcategory]) => {
  vi.useFakeTimers()
  const { cubit, states } = create()
  await cubit.getMerchantPairCategoryItems(merchantOf(), 'm')
  const sort = async (filters: MerchantDetailsFilters) => {
    void cubit.filter(filters)
    await vi.advanceTimersByTimeAsync(99)
    expect(states.at(-1)).toMatchObject({ status: 'loading' })
    await vi.advanceTimersByTimeAsync(1)
    return cubit.state.listCategory
  }
  const names = (entries: readonly { name: string }[]) => entries.map(({ name }) => name).join(' ')
  const sorted = await sort(new MerchantDetailsFilters().copyWith({ principalFilters }))
  expect(sorted.map(({ name, order }) => [name, order])).toEqual([
    ['Z', 1],
    ['A', 2],
  ])
  const [{ products, subcategories: sections }] = sorted as [MerchantPairCategoryItems]
  expect([names(products), names(sections), names(sections[0]!.products)]).toEqual([
    ofCategory,
    subcategories,
    ofSubcategory,
  ])
  expect(await sort(new MerchantDetailsFilters())).toBe(catalogue)
})
