import { beforeEach, expect, test, vi } from 'vitest'
import { ServerFailure } from '@/app/core/error/failures'
import { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { MerchantListModel } from '@/app/features/marketplace/merchants/data/models/merchant_list_model'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { IMerchantsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchants_repository'
import type { IBannersRepository } from '../../data/repositories/banners_repository'
import { BannerMerchantListCubit } from './banner_merchant_list_cubit'

const banner = Banners.fromJson({ name: 'Pizzas', action_settings: { merchants_list: ['m1'] } })
const failure = { failure: new ServerFailure() }
const listOf = (...merchants: MerchantModel[]) => ({ value: new MerchantListModel({ merchants, hasReachedMax: true }) })

const getBannerById = vi.fn<IBannersRepository['getBannerById']>()
const getMerchantsByIds = vi.fn<IMerchantsRepository['getMerchantsByIds']>()

const create = () =>
  new BannerMerchantListCubit(
    { getBannerById } as unknown as IBannersRepository,
    { getMerchantsByIds } as unknown as IMerchantsRepository,
  )

beforeEach(() => {
  getBannerById.mockReset().mockResolvedValue({ value: [banner] })
  getMerchantsByIds.mockReset().mockResolvedValue(listOf(MerchantModel.fromJson({ _id: 'm1' })))
})

test('a link brings the banner and its merchants; a tapped banner is not fetched again', async () => {
  const list = create()
  await list.initialize('b1')
  expect(list.state).toMatchObject({ banner, merchants: [{ id: 'm1' }] })
  expect(getMerchantsByIds).toHaveBeenLastCalledWith(['m1'])
  await create().initialize('b1', Banners.fromJson({}))
  expect(getMerchantsByIds).toHaveBeenLastCalledWith([])
  expect(getBannerById).toHaveBeenCalledOnce()
})

test('a new try keeps the title, and without a banner there is nothing to show', async () => {
  const list = create()
  getMerchantsByIds.mockResolvedValue(failure)
  await list.initialize('b1')
  expect(list.state).toEqual({ banner, hasFailed: true })

  vi.useFakeTimers()
  getMerchantsByIds.mockResolvedValue(listOf())
  void list.refresh()
  expect(list.state).toEqual({ banner, hasFailed: false })
  await vi.advanceTimersByTimeAsync(500)
  expect(list.state).toEqual({ banner, merchants: [], hasFailed: false })

  getBannerById.mockResolvedValue(failure)
  const unknown = create()
  await unknown.initialize('b1')
  expect(unknown.state).toEqual({ hasFailed: true })
  getBannerById.mockResolvedValue({ failure: new ServerFailure('404') })
  await unknown.initialize('b1')
  expect(unknown.state).toEqual({ merchants: [], hasFailed: false })
})
