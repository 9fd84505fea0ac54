import { expect, test, vi } from 'vitest'
import { injector } from '@/app/core/DI/service_locator'
import { ServerFailure } from '@/app/core/error/failures'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { MembershipsListModel } from '../../data/models/memberships_list_model'
import { AppMembershipsCubit } from './app_memberships_cubit'

test('the clubs are loaded once, and after a failure again, also by themselves', async () => {
  vi.useFakeTimers()
  injector.registerSingleton(InternetCubit, new InternetCubit({ check: async () => true, listen: () => () => {} }))
  const clubs = MembershipsListModel.fromJson({
    available_memberships: [
      { linked_id: 'a' },
      { linked_id: 'b', handle: 'PriceSmart' },
      { linked_id: 'c', handle: 'pricesmart-pa' },
    ],
  })
  const getMerchantsIdsWithMembership = vi.fn().mockResolvedValueOnce({ failure: new ServerFailure() })
  getMerchantsIdsWithMembership.mockResolvedValue({ value: clubs })
  const cubit = new AppMembershipsCubit({ getMerchantsIdsWithMembership })

  await Promise.all([cubit.getAppMemberships(), cubit.getAppMemberships()])
  expect(getMerchantsIdsWithMembership).toHaveBeenCalledTimes(1)
  expect(cubit.getCorporateId()).toBeUndefined()

  await vi.advanceTimersByTimeAsync(5000)
  for (let call = 0; call < 2; call++) await cubit.getAppMemberships()
  expect(getMerchantsIdsWithMembership).toHaveBeenCalledTimes(2)
  expect(cubit.getCorporateId()).toBe('c')
})
