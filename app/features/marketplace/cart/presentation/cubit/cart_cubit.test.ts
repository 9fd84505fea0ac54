import { expect, test, vi } from 'vitest'
import { V3ItemAttachmentOrOptionNotAvailableFailure } from '@/app/core/error/failures'
import { HttpClient, type HttpResponse } from '@/app/core/http/http_client'
import { MemoryDatabase } from '@/app/core/local_database/memory_database'
import { preferences } from '@/app/core/preferences/preferences'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { MerchantDetailsRepositoryImpl } from '@/app/features/marketplace/merchants/data/repositories/merchant_details_repository'
import { MerchantDetailsRemoteSource } from '@/app/features/marketplace/merchants/data/sources/merchant_details_remote_source'
import { getOrderFromJson } from '@/app/features/order/data/models/order_model'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { CartItem } from '../../data/models/cart_item'
import { CartRepositoryImpl, type ICartRepository } from '../../data/repositories/cart_repository'
import { CartLocalSource } from '../../data/sources/cart_local_source'
import { CartCubit } from './cart_cubit'
import { CartState } from './cart_state'

const merchantOf = (id: string, more: object = {}) =>
  MerchantModel.fromJson({ _id: id, name: id, settings: { metadata: { api_version: 'v3' } }, ...more })
const ana = merchantOf('ana', {
  itemCatalog: { schedule: [{ day: 'MO', start_time: 480 }, { day: 'someday' }] },
  discounts: [{ schedule: { date_ranges: [{ start_date: '2026-01-01', end_date: '2030-01-01T05:00:00Z' }] } }],
})
const beto = merchantOf('beto', { settings: undefined })

function lineOf(uid: string, price: number, options: readonly string[] = []) {
  const merchant_item = {
    _id: `item ${uid}`,
    catalog: `catalog ${uid}`,
    corporate_id: 'c',
    parent_item: `parent ${uid}`,
    name: uid,
    price,
  }
  const selected_items = options.map((id) => ({ _id: id, name: id, active: true, price: 0.5 }))
  const group = { attachment_id: `group ${uid}`, is_required: true, attachment_name: 'Salsas', upper_limit: 2 }
  return CartItem.fromJson({
    uid,
    description: 'Sin cebolla',
    price,
    quantity: 1,
    merchant_item,
    selectec_attachments: options.length ? [{ ...group, attachment_selection_type: 'check', selected_items }] : [],
  })
}

function create(database = new MemoryDatabase()) {
  const getMerchantById = vi.fn(async (): Promise<Result<MerchantModel>> => ({ value: ana }))
  const repository = new CartRepositoryImpl(new CartLocalSource(database))
  const cart = new CartCubit(repository, {
    getMerchantById,
    getMerchantByIdQuery: vi.fn(),
    getMerchantPairCategoryItems: vi.fn(),
  })
  return { cart, database, getMerchantById }
}

const uidsOf = ({ cartItems }: CartCubit) => cartItems.map(({ uid }) => uid).join()
const rowsOf = (database: MemoryDatabase) => database.execute('SELECT id, merchant_id, cart FROM cart')

test('a restart brings the cart back as it was', async () => {
  const { cart, database } = create()
  cart.setMerchant(ana)
  cart.setCartColor('#33CC99')
  cart.addCartItem(lineOf('a', 4.5, ['ketchup']))
  cart.addCartItem(lineOf('b', 3.25))
  cart.addCartItem(lineOf('a', 5, ['ketchup']))
  await cart.restored
  expect(await rowsOf(database)).toMatchObject([{ merchant_id: 'ana' }])

  const { cart: restored } = create(database)
  await restored.restored
  expect(restored).toMatchObject({ color: '#33CC99', price: 8.25, apisVersion: EnumApisVersion.v3 })
  expect(restored.merchant!.equals(ana)).toBe(true)
  expect(restored.cartItems.every((line, index) => line.equals(cart.cartItems[index]))).toBe(true)
  expect(uidsOf(restored)).toBe('a,b')
})

test('what happens while the stored cart is still being read comes after it', async () => {
  const { cart, database } = create()
  cart.setMerchant(ana)
  cart.addCartItem(lineOf('a', 1))
  await cart.restored

  const { cart: second } = create(database)
  second.setMerchant(beto)
  await second.restored
  expect(second.merchant!.equals(ana)).toBe(true)

  const { cart: third } = create(database)
  third.clearCart()
  await third.restored
  expect(third.cartItems).toEqual([])
  expect(await rowsOf(database)).toEqual([])
})

test.for([
  [ana, ''],
  [beto, 'a'],
] as const)('a logout right after the start leaves only what the older backend sells', async ([merchant, left]) => {
  const { cart, database } = create()
  cart.setMerchant(merchant)
  cart.addCartItem(lineOf('a', 1))
  await cart.restored

  const { cart: restored } = create(database)
  restored.forgetCustomer()
  await restored.restored
  expect([uidsOf(restored), (await rowsOf(database)).length]).toEqual([left, left.length])
})

test('whose session has run out finds the cart again, and somebody else only what was added since', async () => {
  const { cart, database } = create()
  cart.setMerchant(ana)
  cart.addCartItem(lineOf('a', 1))
  await cart.restored
  // It may do so before there is a cart to hear of it.
  await preferences.set({ awaitedUserId: 'ana' })
  const { cart: waiting } = create(database)
  waiting.addCartItem(lineOf('b', 1))
  await waiting.restored
  expect(uidsOf(waiting)).toBe('a,b')

  const { cart: replaced } = create(database)
  replaced.forgetCustomer({ isReplaced: true })
  await replaced.restored
  expect(uidsOf(replaced)).toBe('b')
})

const orderOf = (_id: string, changes: object = {}) =>
  getOrderFromJson({
    _id,
    type: 'merchant',
    order_status: 'new',
    merchant: { _id: 'ana', name: 'ana' },
    items: [{ name: 'a', price: 1, quantity: 1 }],
    ...changes,
  })!

test.for([
  ['is it', orderOf('new'), ''],
  ['is not paid yet', orderOf('new', { order_status: 'pending' }), 'a'],
  ['has been cancelled', orderOf('new', { order_status: 'cancelled' }), 'a'],
  ['was there before', orderOf('old'), 'a'],
  ['is of other things', orderOf('new', { items: [{ name: 'a', price: 1, quantity: 2 }] }), 'a'],
  ['is of another shop', orderOf('new', { merchant: { _id: 'beto', name: 'beto' } }), 'a'],
] as const)('a cart that was being ordered when the app ended goes with an order that %s', async ([, order, left]) => {
  const { cart, database } = create()
  cart.setMerchant(ana)
  cart.addCartItem(lineOf('a', 1))
  cart.beginOrder([orderOf('old')])
  await cart.restored
  cart.resetDisabledStateOfItemsOptionsAndAttachments()

  const { cart: restored } = create(database)
  restored.clearIfBoughtWith([order])
  await restored.restored
  expect(uidsOf(restored)).toBe(left)
})

test('a cart that has changed since it was ordered stays, as does one that never was', async () => {
  const { cart } = create()
  await cart.restored
  cart.setMerchant(ana)
  cart.addCartItem(lineOf('a', 1))
  cart.clearIfBoughtWith([orderOf('new')])
  expect(uidsOf(cart)).toBe('a')
  cart.beginOrder([])
  cart.addCartItem(lineOf('a', 1.5, ['ketchup']))
  cart.clearIfBoughtWith([orderOf('new')])
  expect(uidsOf(cart)).toBe('a')
})

test('a cleared cart never comes back, however fast it was changed before', async () => {
  const { cart, database } = create()
  await cart.restored
  cart.setMerchant(ana)
  for (const uid of ['a', 'b', 'c']) cart.addCartItem(lineOf(uid, 1))
  void preferences.set({ merchantNotes: 'Soy alérgica al maní' })
  cart.removeCartItem(lineOf('c', 1))
  expect(preferences.merchantNotes).toBe('Soy alérgica al maní')
  cart.clearCart()
  expect(preferences.merchantNotes).toBe('')
  expect(await rowsOf(database)).toEqual([])
  cart.addCartItem(lineOf('d', 1))
  cart.removeCartItem(lineOf('d', 1))
  expect(await rowsOf(database)).toEqual([])
})

test.for([null, '', '{"cart_items": []}', '{'])('a stored cart that cannot be read is none: %s', async (text) => {
  const database = new MemoryDatabase()
  await database.execute('INSERT INTO cart(cart) VALUES(?)', [text])
  const { cart } = create(database)
  await cart.restored
  expect(cart).toMatchObject({ cartItems: [], merchant: undefined, color: '#0066CC', apisVersion: EnumApisVersion.v3 })
})

test('a cart holds what one merchant sells, until that one is given up', async () => {
  const { cart, database } = create()
  await cart.restored
  cart.setMerchant(ana)
  cart.setMerchant(beto)
  cart.setMerchant(ana)
  cart.addCartItem(lineOf('a', 1))
  cart.setMerchant(merchantOf('beto'))
  expect([cart.merchant, uidsOf(cart)]).toEqual([ana, 'a'])

  cart.forceSetMerchantAndCleanCartItems(beto)
  expect(cart).toMatchObject({ merchant: beto, cartItems: [], price: 0, apisVersion: EnumApisVersion.v2 })
  expect(await rowsOf(database)).toEqual([])
})

test.for([{}, { message: 'Service unavailable' }, { _id: 'beto' }])(
  'an answer that is not about its merchant leaves the cart as it was: %j',
  async (data) => {
    const client = new HttpClient()
    vi.spyOn(client, 'send').mockResolvedValue({ data } as HttpResponse)
    const merchants = new MerchantDetailsRepositoryImpl(new MerchantDetailsRemoteSource(client))
    const cart = new CartCubit(new CartRepositoryImpl(new CartLocalSource(new MemoryDatabase())), merchants)
    await cart.restored
    cart.setMerchant(ana)
    cart.addCartItem(lineOf('a', 1))
    await cart.getMerchantAndSetColorCart('#33CC99', ana)
    expect(cart.merchant).toEqual(ana)
  },
)

test('a database that does not answer keeps nobody from shopping', async () => {
  vi.useFakeTimers()
  let answer: (stored: object) => void = () => {}
  const getCart = () => new Promise((resolve) => (answer = resolve))
  const repository = { getCart, upsertCart: async () => ({}) } as unknown as ICartRepository
  const cart = new CartCubit(repository, null!)
  cart.setMerchant(ana)
  cart.addCartItem(lineOf('new', 1))
  await vi.advanceTimersByTimeAsync(6000)
  expect(uidsOf(cart)).toBe('new')
  answer({ value: { cartItems: [lineOf('old', 1)], merchant: beto, color: 0 } })
  await vi.advanceTimersByTimeAsync(0)
  expect([uidsOf(cart), cart.merchant]).toEqual(['new', ana])
})

test.for([{}, { isReplaced: true }])('who leaves while the database is silent leaves no cart: %j', async (leaving) => {
  vi.useFakeTimers()
  let answer: (stored: object) => void = () => {}
  const deleteCart = vi.fn()
  const getCart = () => new Promise((resolve) => (answer = resolve))
  const repository = { getCart, upsertCart: async () => ({}), deleteCart } as unknown as ICartRepository
  const cart = new CartCubit(repository, null!)
  await vi.advanceTimersByTimeAsync(6000)
  cart.forgetCustomer(leaving)
  answer({ value: { cartItems: [lineOf('old', 1)], merchant: ana, color: 0, apisVersion: EnumApisVersion.v3 } })
  await vi.advanceTimersByTimeAsync(0)
  expect(uidsOf(cart)).toBe('')
  expect(deleteCart).toHaveBeenCalledOnce()
})

test.for([
  [[2.8, 2.8, 2.8, 1.59], 9.99, true],
  [[2.8, 2.8, 2.8, 1.6], 10, false],
] as const)(
  'amounts are added and compared in cents: %j are %d, below a minimum of 10: %s',
  ([prices, sum, isBelow]) => {
    const merchant = merchantOf('ana', { settings: { delivery_minimum_order_amount: 10 } })
    const cartItems = prices.map((price, index) => lineOf(`${index}`, price))
    const cart = new CartState({ merchant, cartItems, color: '', apisVersion: EnumApisVersion.v3 })
    expect([cart.price, cart.isBelowMinimum]).toEqual([sum, isBelow])
  },
)

test('what the backend no longer has is marked, leaves the total, and can be removed', async () => {
  const { cart, database } = create()
  await cart.restored
  cart.setMerchant(ana)
  for (const line of [lineOf('a', 1), lineOf('b', 2, ['ketchup', 'mayo']), lineOf('c', 4)]) cart.addCartItem(line)
  const none = { itemsDisabled: [], itemsNotFound: [], catalogsDisabled: [], catalogsNotFound: [], catalogsOutTime: [] }
  const noOptions = { attachmentsDisabled: [], attachmentsNotFound: [], optionsDisabled: [], optionsNotFound: [] }
  const mark = (ids: object) =>
    cart.addNotAvailableItemsAttachmentsAndOptions(
      new V3ItemAttachmentOrOptionNotAvailableFailure({ ...none, ...noOptions, ...ids }),
    )
  const marks = () => [
    cart.cartItems.map(({ disabled, hasDisabledAttachmentOrOption }) => [disabled, hasDisabledAttachmentOrOption]),
    cart.price,
    cart.state.cartHasDisableItems,
    cart.state.cartHasAvailableItems,
    cart.state.cartHasDisabledAttachemtsOrOptions,
  ]

  mark({ itemsNotFound: ['item a'], optionsDisabled: ['mayo'] })
  expect(marks()).toEqual([
    [
      [true, false],
      [false, true],
      [false, false],
    ],
    6,
    true,
    true,
    true,
  ])
  mark({ itemsDisabled: ['parent a'], catalogsOutTime: ['catalog c'], attachmentsNotFound: ['group b'] })
  expect(marks()).toEqual([
    [
      [true, false],
      [false, true],
      [true, false],
    ],
    2,
    true,
    false,
    true,
  ])
  expect((await rowsOf(database))[0]!['cart']).not.toContain('disabled')

  cart.removeDisableItems()
  expect(uidsOf(cart)).toBe('b')
  cart.resetDisabledStateOfItemsOptionsAndAttachments()
  expect(marks()).toEqual([[[false, false]], 2, false, true, false])
})

test('a slow answer about the merchant does not bring it back into the cart of another', async () => {
  const { cart, getMerchantById } = create()
  await cart.restored
  const reading = cart.getMerchantAndSetColorCart('#33CC99', ana.copyWith({ merchantStatus: 2 }))
  cart.forceSetMerchantAndCleanCartItems(beto)
  await reading
  expect(cart.merchant).toBe(beto)
  getMerchantById.mockResolvedValueOnce({ value: ana })
  await cart.getMerchantAndSetColorCart('#33CC99', ana.copyWith({ merchantStatus: 2, name: 'old' }))
  expect(cart.state).toMatchObject({ color: '#33CC99', merchant: { name: 'ana', merchantStatus: 2 } })
})
