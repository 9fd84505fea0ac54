import { expect, test } from 'vitest'
import { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import type { IBannersRepository } from '../../data/repositories/banners_repository'
import type { HomeStart } from '../../data/repositories/home_start'
import { BannersCubit } from './banners_cubit'

async function load(...banners: Banners[]) {
  const getBannersByCategoryId = async () => ({ value: banners })
  const cubit = new BannersCubit({ getBannersByCategoryId } as unknown as IBannersRepository, {} as HomeStart)
  await cubit.initialize('restaurants')
  return cubit.state
}

test('banners stand in their order, those of one place as they came; none at all is an error', async () => {
  const [a, b, c, d] = [2, 1, 2, undefined].map((order, index) => Banners.fromJson({ _id: `${index}`, order }))
  expect(await load(d!, a!, b!, c!)).toEqual({ banners: [b, a, c, d], hasFailed: false })
  expect(await load()).toEqual({ banners: [], hasFailed: true })
})
