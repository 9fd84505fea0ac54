import { expect, test, vi } from 'vitest'
import { ServerFailure } from '@/app/core/error/failures'
import { MembershipsListModel } from '../../data/models/memberships_list_model'
import { AppMembershipsCubit } from './app_memberships_cubit'

test('the clubs are loaded once, and again only after a failure', async () => {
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

  for (let call = 0; call < 2; call++) await cubit.getAppMemberships()
  expect(getMerchantsIdsWithMembership).toHaveBeenCalledTimes(2)
  expect(cubit.getCorporateId()).toBe('c')
})
