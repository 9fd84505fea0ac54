import { expect, test } from 'vitest'
import {
  SearchStateError,
  SearchStateInitial,
  SearchStateLoaded,
  SearchStateLoading,
} from '../presentation/cubit/search_state'
import { searchHomeViewOf } from './search_home_view'

const states = {
  initial: new SearchStateInitial(),
  loading: new SearchStateLoading(),
  loaded: new SearchStateLoaded([], new Map()),
  short: new SearchStateError({ isShortQuery: true }),
  nowhere: new SearchStateError({ isNoLocation: true }),
  failed: new SearchStateError(),
}

test.each([
  ['initial', 'loaded', 'start', 'start'],
  ['loading', 'loaded', 'loading', 'loading'],
  ['short', 'loading', 'no results', 'no results'],
  ['nowhere', 'loading', 'no location', 'no location'],
  ['loaded', 'initial', 'start', 'start'],
  ['loaded', 'loading', 'loading', 'loading'],
  ['loaded', 'loaded', 'results', 'results'],
  ['loaded', 'nowhere', 'no location', 'no location'],
  ['loaded', 'failed', 'results', 'results'],
  ['failed', 'loading', 'loading', 'error'],
  ['failed', 'loaded', 'results', 'error'],
  ['failed', 'short', 'no results', 'error'],
  ['failed', 'failed', 'error', 'error'],
] as const)('merchants %s and items %s: %s, within one business type %s', (merchants, items, inAll, inOne) => {
  expect(searchHomeViewOf(states[merchants], states[items], undefined)).toBe(inAll)
  expect(searchHomeViewOf(states[merchants], states[items], 'restaurants')).toBe(inOne)
})
