import { beforeEach, expect, test, vi } from 'vitest'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { HttpClient, type HttpResponse } from '@/app/core/http/http_client'
import { preferences } from '@/app/core/preferences/preferences'
import { SearchHomeSearchTypes } from '../../enums/search_home_search_types'
import { SearchHomeRemoteSource } from './search_home_remote_source'

const { home, restaurants, supermarkets } = BusinessTypeConstanst
const client = new HttpClient()
const source = new SearchHomeRemoteSource(client)
let found: { types: string[]; merchants: string[]; total?: number }
let asked: string[]
const sentFilters = () => asked.map((url) => JSON.parse(decodeURIComponent(url.split('?filter=')[1]!)))

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  void preferences.set({ latitude: 8.5, longitude: -79.5 })
  asked = []
  vi.spyOn(client, 'send').mockImplementation(async ({ url }) => {
    asked.push(url)
    const { types, merchants, total } = found
    const groups = {
      business_types: types.map((_id) => ({ _id, name: _id, enabled: true })),
      categories: types.map((type) => ({ _id: `c-${type}`, business_type: type, name: 'C' })),
    }
    const page = { data: merchants.map((_id) => ({ _id })), pageInfo: total === undefined ? [] : [{ total }] }
    return { data: url.includes('/group?') ? groups : page } as HttpResponse
  })
})

test.each([
  { types: [restaurants, home, 'new'], merchants: ['m'], groups: ['', home, restaurants, 'new'] },
  { types: [restaurants], merchants: ['m'], groups: [restaurants] },
  { types: [restaurants, home], merchants: [], groups: [home, restaurants] },
  { types: [restaurants], merchants: [], groups: [] },
  { wanted: supermarkets, types: [home, supermarkets], merchants: ['m'], groups: [supermarkets] },
  { wanted: supermarkets, types: [home], merchants: ['m'], groups: [] },
])('in $wanted, $types with $merchants make the groups $groups', async ({ wanted, groups, ...answer }) => {
  found = answer
  const result = await source.searchMerchants(wanted, 'té')
  expect(result.map(({ businessType }) => businessType.id)).toEqual(groups)
  expect(result.at(-1)?.categories.map(({ id }) => id)).toEqual(groups.length ? [`c-${groups.at(-1)}`] : undefined)
  const loaded = answer.merchants.length && groups.length ? [groups[0]] : []
  expect(result.filter(({ pagination }) => pagination.nextIndex > 1).map((group) => group.businessType.id)).toEqual(
    loaded,
  )

  const where = { search_text: 'té', coordinates: [8.5, -79.5] }
  const ofPage = wanted ? { ...where, business_type: wanted } : where
  expect(sentFilters()).toEqual([{ where: [where] }, { where: [ofPage], page: { pageIndex: 1, size: 10 } }])
})

test.each([
  [20, true],
  [21, false],
  [undefined, true],
])('of a total of %s, page 2 is the last: %s', async (total, hasReachedMax) => {
  found = { types: [], merchants: ['m'], total }
  const page = await source.searchMerchantsFromCategoryOrBusinessType('c', 2, 'té', SearchHomeSearchTypes.category)
  expect(page).toMatchObject({ iterable: [{ id: 'm' }], nextIndex: 3, hasReachedMax })
  expect(sentFilters()[0].where[0].category).toBe('c')
})

test('a text travels whole, and nowhere without a place', async () => {
  found = { types: [], merchants: [] }
  const search = (text: string) =>
    source.searchMerchantsFromCategoryOrBusinessType('', 1, text, SearchHomeSearchTypes.none)
  await search("café & d'or + 100%")
  expect(asked[0]).toContain('caf%C3%A9%20%26%20d%27or%20%2B%20100%25')
  void preferences.set({ latitude: undefined })
  await expect(search('café')).rejects.toThrow('LocalStorageException')
  expect(asked).toHaveLength(1)
})
