import { beforeEach, expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import { HttpClient, type HttpResponse } from '@/app/core/http/http_client'
import { preferences } from '@/app/core/preferences/preferences'
import { businessTypes } from '../models/business_type_model'
import { EnumMerchantStatus, FilterModel } from '../models/filter_model'
import { MerchantModel } from '../models/merchant_model'
import { MerchantDetailsRemoteSource } from './merchant_details_remote_source'
import { MerchantsRemoteSource } from './merchants_remote_source'

const restaurants = businessTypes[1]!
const client = new HttpClient()
let send = vi.spyOn(client, 'send')
const answer = (data: unknown) => send.mockResolvedValue({ data } as HttpResponse)
const sentFilter = () => JSON.parse(send.mock.lastCall?.[0].query?.['filter'] ?? 'null')

const source = new MerchantsRemoteSource(client)
const details = new MerchantDetailsRemoteSource(client)

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  send = vi.spyOn(client, 'send')
  void preferences.set({ latitude: 8.5, longitude: -79.5 })
})

test('a filter adds to the request only what differs from the usual', async () => {
  answer({ data: [] })
  const page = { pageIndex: 2, size: 10 }
  const here = { lat: 8.5, lon: -79.5, business_type: restaurants.id }
  await source.getMerchantsByBusinessTypeAndPage(restaurants, new FilterModel(), 2)
  expect(sentFilter()).toEqual({ where: [here], page })

  const filter = new FilterModel().copyWith({ yappy: true, distance: 4.26, merchantStatus: EnumMerchantStatus.closed })
  await source.getMerchantsByBusinessTypeAndPage(restaurants, filter, 2)
  const conditions = { 'settings.payment_methods': { $in: ['yappy'] }, merchant_status: 2, distance: 4.3 }
  expect(sentFilter()).toEqual({ where: [{ ...here, ...conditions }], page })
})

test.each([
  [[{ total: 25 }], 2, false],
  [[{ total: 25 }], 3, true],
  [[{ total: 0 }], 1, true],
  [[], 1, true],
  [undefined, 1, true],
  [{ total: 25 }, 1, true],
  [['25'], 1, true],
])('of %j page %i is the last: %s', async (pageInfo, page, hasReachedMax) => {
  answer({ data: [{ _id: 'm' }], pageInfo })
  expect(await source.getMerchantsPromotionsByPage(page)).toMatchObject({ merchants: [{ id: 'm' }], hasReachedMax })
})

test('one record that cannot be read is left out and reported, and keeps no other away', async () => {
  const record = vi.spyOn(device.crashReports, 'record')
  const merchants = [
    { _id: 'far', enabled: true, distance: 'far' },
    { _id: 'a', enabled: true },
  ]
  answer([{ name: 'Cerca', merchants }, { name: 'Sin lista' }])
  expect(await source.getFeatureMerchants()).toMatchObject([{ name: 'Cerca', merchants: [{ id: 'a' }] }])
  expect(record.mock.calls.map(([error]) => String(error))).toEqual([
    'TypeError: distance: Expected number, got string',
    'TypeError: merchants: Expected list, got undefined',
  ])
  answer({ message: 'Service unavailable' })
  await expect(source.getFeatureMerchants()).rejects.toThrow()
})

test('featured sections and catalogues come in order, without what is empty or off', async () => {
  const shop = (_id: string, merchantStatus: number, order?: number) => ({ _id, enabled: true, merchantStatus, order })
  const merchants = [shop('closed', 2, 0), shop('b', 1, 2), shop('a', 1, 1), { _id: 'off' }]
  answer([
    { name: 'last', merchants: [] },
    { name: 'first', order: 1, merchants },
  ])
  const sections = await source.getFeatureMerchants()
  expect(sections.map(({ name }) => name)).toEqual(['first', 'last'])
  expect(sections[0]!.merchants.map(({ id }) => id)).toEqual(['a', 'b', 'closed'])

  const item = (name: string, order?: number) => ({
    _id: name,
    corporate_id: 'c',
    name,
    parent_item: 'p',
    price: 1,
    enabled: true,
    order,
  })
  const products = [item('z'), item('y', 1)]
  const subcategory = { _id: 's', corporate: 'c', name: 'S', parent_id: 'k', products }
  answer([
    { _id: 'k', name: 'K', products: [], subcategories: [subcategory] },
    { _id: 'e', name: 'Empty', products: [], subcategories: [] },
    { _id: 'f', name: 'First', order: 1, products, subcategories: [] },
  ])
  const merchant = MerchantModel.fromJson({ settings: { metadata: { api_version: 'v3' } } })
  const catalogue = await details.getMerchantPaitCategoryItems(merchant, 'm/1')
  expect(send.mock.lastCall?.[0].url).toMatch('/merchant/v3/api/merchants/m%2F1/categories/items')
  expect(catalogue.map(({ name }) => name)).toEqual(['First', 'K'])
  for (const { products } of [catalogue[0]!, catalogue[1]!.subcategories[0]!])
    expect(products.map(({ name }) => name)).toEqual(['y', 'z'])
})

test('without a position only the query for one merchant is sent', async () => {
  void preferences.set({ latitude: undefined })
  await expect(source.getFeatureMerchants()).rejects.toThrow()
  await expect(source.getMerchantAndItemsByCorporateId('c', 'p')).rejects.toThrow()
  expect(send).not.toHaveBeenCalled()

  answer('')
  await expect(details.getMerchantsByIdQuery('m')).rejects.toThrow('MerchantEmptyFailure')
  expect(sentFilter()).toEqual({ where: [{ _id: 'm', lat: null, lon: -79.5 }] })
})
