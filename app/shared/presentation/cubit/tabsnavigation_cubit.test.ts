import { expect, test } from 'vitest'
import { TabsnavigationCubit } from './tabsnavigation_cubit'
import {
  TabsnavigationStateInitial,
  TabsnavigationStateNavigate,
  type TabsnavigationState,
} from './tabsnavigation_state'

test('every request for a tab is delivered, also when it repeats the last one', async () => {
  const cubit = new TabsnavigationCubit()
  const states: TabsnavigationState[] = []
  cubit.listen((state) => states.push(state))
  cubit.navigateToIndex(2)
  cubit.navigateToIndex(2)
  cubit.navigateToIndexAndRebuildFeature(1)
  await Promise.resolve()
  const initial = new TabsnavigationStateInitial()
  const second = new TabsnavigationStateNavigate(true, 2)
  expect(states).toStrictEqual([
    second,
    initial,
    second,
    initial,
    new TabsnavigationStateNavigate(true, 1, true),
    initial,
  ])
})
