import { expect, test } from 'vitest'
import { TabsnavigationCubit, type TabsnavigationState } from './tabsnavigation_cubit'

test('every request for a tab is delivered, also when it repeats the last one', async () => {
  const cubit = new TabsnavigationCubit()
  const states: TabsnavigationState[] = []
  cubit.listen((state) => states.push(state))
  cubit.navigateToIndex(2)
  cubit.navigateToIndex(2)
  cubit.navigateToIndexAndRebuildFeature(1)
  await Promise.resolve()
  expect(states).toEqual([{ index: 2 }, { index: 2 }, { index: 1, rebuild: true }])
})
