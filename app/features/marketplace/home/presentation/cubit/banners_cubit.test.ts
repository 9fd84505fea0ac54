import { expect, test, vi } from 'vitest'
import { HttpClient, type HttpResponse } from '@/app/core/http/http_client'
import { BannersRepository } from '../../data/repositories/banners_repository'
import type { HomeStart } from '../../data/repositories/home_start'
import { BannersRemoteSource } from '../../data/sources/banners_remote_source'
import { BannersCubit } from './banners_cubit'

async function load(...banners: object[]) {
  const client = new HttpClient()
  vi.spyOn(client, 'send').mockResolvedValue({ data: banners } as unknown as HttpResponse)
  const cubit = new BannersCubit(new BannersRepository(new BannersRemoteSource(client)), {} as HomeStart)
  await cubit.initialize('restaurants')
  return cubit.state
}

test('banners stand in their order, those of one place as they came; none at all is an error', async () => {
  const { banners } = await load({ _id: 'd' }, { _id: 'a', order: 2 }, { _id: 'b', order: 1 }, { _id: 'c', order: 2 })
  expect(banners.map(({ id }) => id)).toEqual(['b', 'a', 'c', 'd'])
  expect(await load()).toEqual({ banners: [], hasFailed: true })
})
