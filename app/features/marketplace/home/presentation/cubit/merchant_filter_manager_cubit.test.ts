import { expect, test } from 'vitest'
import { EnumMerchantStatus, FilterModel } from '@/app/features/marketplace/merchants/data/models/filter_model'
import { MerchantFilterManagerCubit } from './merchant_filter_manager_cubit'

test('each business type keeps the filter that was applied to it, and edits count only then', () => {
  const cubit = new MerchantFilterManagerCubit()
  cubit.setCacheFiltersInitialState('restaurants')
  cubit.setYappyPayment(true)
  cubit.setDistance(5)
  cubit.applyFilters()
  const applied = new FilterModel().copyWith({ yappy: true, distance: 5 })
  expect(cubit.state.activeFilters).toEqual(new Map([['restaurants', applied]]))

  cubit.setMerchantStatus(EnumMerchantStatus.open)
  cubit.setCacheFiltersInitialState('restaurants')
  expect(cubit.state.cacheFilters).toEqual(applied)

  cubit.setCacheFiltersInitialState('supermarkets')
  expect(cubit.state.cacheFilters).toEqual(new FilterModel())
  cubit.applyFilters()
  expect(cubit.state.activeFilters.get('restaurants')).toEqual(applied)
})
