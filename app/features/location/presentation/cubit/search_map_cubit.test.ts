import { expect, test, vi } from 'vitest'
import { LocationSearchResult, SearchPlaceResponse } from '../../data/models/search_place_response'
import { ILocationRepository } from '../../data/repositories/location_repository'
import { SearchMapCubit } from './search_map_cubit'

test('what an older search still brings is not shown', async () => {
  const answers = new Map<string, () => void>()
  const searchPlacesByText = vi.fn((name: string) => {
    const value = new SearchPlaceResponse({ results: [new LocationSearchResult({ name })] })
    return new Promise((resolve) => answers.set(name, () => resolve({ value })))
  })
  const cubit = new SearchMapCubit({ searchPlacesByText } as unknown as ILocationRepository)
  const searches = ['cal', 'calle'].map((query) => cubit.searchPlacesByText(query))
  answers.get('calle')!()
  answers.get('cal')!()
  await Promise.all(searches)
  expect(cubit.state).toMatchObject({ status: 'loaded', query: 'calle', results: [{ name: 'calle' }] })

  const late = cubit.searchPlacesByText('late')
  cubit.emitInitial()
  answers.get('late')!()
  await late
  expect(cubit.state.status).toBe('initial')
})
