import { expect, test, vi } from 'vitest'
import { preferences } from '@/app/core/preferences/preferences'
import type { AppMembershipsCubit } from '@/app/features/marketplace/memberships/presentation/cubit/app_memberships_cubit'
import { FeatureModel } from '@/app/features/marketplace/merchants/data/models/feature_model'
import type { IMerchantsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchants_repository'
import type { IBannersRepository } from '../../data/repositories/banners_repository'
import { HomeStart } from '../../data/repositories/home_start'
import { FeatureCubit } from './feature_cubit'

test('two loads for one place are one request unless the customer has left, and a load for a new place takes over from a slow one', async () => {
  const sectionOf = (name: string) => new FeatureModel({ name, order: 1, merchants: [] })
  const answers: (() => void)[] = []
  const getFeatureMerchants = () =>
    new Promise<{ value: FeatureModel[] }>((resolve) => {
      const name = `at ${preferences.latitude}`
      answers.push(() => resolve({ value: [sectionOf(name)] }))
    })
  const start = new HomeStart({ getFeatureMerchants } as unknown as IMerchantsRepository, {} as IBannersRepository)
  const cubit = new FeatureCubit(start, { getAppMemberships: vi.fn() } as unknown as AppMembershipsCubit)

  void preferences.set({ latitude: 8, longitude: -79 })
  void cubit.getFeatureMerchants()
  void cubit.getFeatureMerchants()
  await vi.waitFor(() => expect(answers).toHaveLength(1))

  void preferences.set({ latitude: 9 })
  void cubit.getFeatureMerchants()
  await vi.waitFor(() => expect(answers).toHaveLength(2))
  answers[1]!()
  await vi.waitFor(() => expect(cubit.state).toEqual({ status: 'loaded', sections: [sectionOf('at 9')] }))
  answers[0]!()
  await new Promise((resolve) => setTimeout(resolve))
  expect(cubit.state).toEqual({ status: 'loaded', sections: [sectionOf('at 9')] })

  void cubit.getFeatureMerchants()
  cubit.forgetCustomer()
  void cubit.getFeatureMerchants()
  await vi.waitFor(() => expect(answers).toHaveLength(4))
})
