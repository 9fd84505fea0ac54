import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import {
  itemFoundWith,
  utilGetMerchantsWithNextCatlogsAvailable,
  utilGetNextCatalog,
} from '@/app/features/marketplace/shared/utils/util_next_catalog'
import { DayModelEnum, ItemCatalog } from './item_catalog'
import { MerchantDiscounts } from './merchant_discounts'
import { MerchantModel } from './merchant_model'
import { MerchantPairCategoryItems } from './merchant_pair_category_items'

const noon = new Date(2026, 5, 3, 12, 0) // a Wednesday

beforeEach(() => void vi.useFakeTimers({ now: noon }))
afterEach(() => void vi.useRealTimers())

const item = { _id: 'i', corporate_id: 'c', name: 'Tacos', parent_item: 'p', price: 5, sale_price: '4.5' }

test('a merchant reads what the backend sends loosely, and a stored one reads back', () => {
  const merchant = MerchantModel.fromJson({
    _id: 'm',
    media: { icon: 'http://icon', profile: { url: 'http://profile' } },
    settings: { driver_order_adjustment: 1, metadata: { api_version: 'v3' } },
    item: { ...item, image: 'tacos.png' },
    itemCatalog: { schedule: [{ day: 'MO', start_time: 60 }, { day: 'HOLIDAY' }] },
    discounts: [{ schedule: { date_ranges: [{ start_date: noon.toJSON() }] }, name: { es: 'Uno' } }],
  })
  expect(merchant).toMatchObject({
    merchantStatus: 1,
    closeSoon: false,
    media: { icon: { url: 'http://icon' }, profile: { url: 'http://profile' } },
    settings: { driverOrderAdjustment: true, paymentMethods: [] },
    merchantItemModel: { salePrice: 4.5, stock: 50, order: 9999999, isOpenItem: true, image: undefined },
  })
  expect(merchant.equals(MerchantModel.fromJson(JSON.parse(JSON.stringify(merchant))))).toBe(true)
  expect(MerchantModel.fromJson({ settings: [] }).settings).toBeUndefined()
})

test('items that are switched off stay in categories and leave sub-categories', () => {
  const products = [
    { ...item, enabled: false },
    { ...item, enabled: true },
  ]
  const subcategory = { _id: 's', corporate: 'c', name: 'S', parent_id: 'k', products }
  const category = MerchantPairCategoryItems.fromJson({ _id: 'k', name: 'K', products, subcategories: [subcategory] })
  expect([category.products.length, category.subcategories[0]!.products.length]).toEqual([2, 1])
})

const range = (from: number, to: number) => ({
  start_date: new Date(noon.getTime() + from).toJSON(),
  end_date: new Date(noon.getTime() + to).toJSON(),
})

test.each([
  [true, 'in its time', {}],
  [true, 'with one left', { global_limit: 10, global_limit_count: 9 }],
  [false, 'with none left', { global_limit: 10, global_limit_count: 10 }],
  [false, 'switched off', { enabled: false }],
  [false, 'ending now', { schedule: { date_ranges: [range(-5, 0)] } }],
  [false, 'without a schedule', { schedule: null }],
])('a discount is valid (%s) when %s', (isValid, _, changes) => {
  const json = { schedule: { date_ranges: [range(-9, -5), range(-5, 5)] }, ...changes }
  expect(MerchantDiscounts.fromJson(json).isValid).toBe(isValid)
})

const slot = (day: string, start: number) => DayModelEnum.fromJson({ day, start_time: start, end_time: start + 60 })

test.each([
  ['later today', [slot('MO', 0), slot('WE', 700), slot('WE', 730)], 2],
  ['on the next day with any', [slot('WE', 700), slot('TU', 0), slot('FR', 900), slot('FR', 60)], 2],
  ['not again next week', [slot('WE', 700)], undefined],
])('the next slot of a catalogue is %s', (_, schedule, index) => {
  expect(utilGetNextCatalog(new ItemCatalog({ schedule }))).toBe(index && schedule[index])
})

test('an item that was found with a merchant is on sale when the catalogue of that one is', () => {
  const itemCatalog = { schedule: [{ day: 'WE', start_time: 730, end_time: 800 }] }
  const find = (isInTimeCatalog: boolean) => {
    const merchant = MerchantModel.fromJson({ _id: 'm', item, isInTimeCatalog, itemCatalog })
    return itemFoundWith(utilGetMerchantsWithNextCatlogsAvailable([merchant])[0]!)!
  }
  expect([find(false), find(true)].map((found) => found.isCatalogInSchedule)).toEqual([false, true])
  expect(utilGetNextCatalog(find(false).catalogSchedule)).toMatchObject({ startTime: 730 })
})
