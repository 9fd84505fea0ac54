import { beforeEach, expect, test, vi } from 'vitest'
import { ServerFailure } from '@/app/core/error/failures'
import type { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { MerchantListModel } from '@/app/features/marketplace/merchants/data/models/merchant_list_model'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { IMerchantsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchants_repository'
import { EnumMerchantListError } from '@/app/features/marketplace/merchants/enums/enum_merchant_list_error'
import type { InternetCubit } from '@/app/shared/presentation/cubit/internet_cubit'
import type { IBannersRepository } from '../../data/repositories/banners_repository'
import { BannerMerchantListCubit } from './banner_merchant_list_cubit'

const { location, connection, hasNoLocationSet } = EnumMerchantListError
const banner = Banners.fromJson({ name: 'Pizzas', action_settings: { merchants_list: ['m1'] } })
const failure = { failure: new ServerFailure() }
const listOf = (...merchants: MerchantModel[]) => ({ value: new MerchantListModel({ merchants, hasReachedMax: true }) })

const getBannerById = vi.fn<IBannersRepository['getBannerById']>()
const getMerchantsByIds = vi.fn<IMerchantsRepository['getMerchantsByIds']>()

function create({ isLocated = true, isOnline = true } = {}) {
  return new BannerMerchantListCubit(
    { getBannerById } as unknown as IBannersRepository,
    { getMerchantsByIds } as unknown as IMerchantsRepository,
    { location: isLocated ? {} : undefined } as LocationManagerCubit,
    { hasConnection: async () => isOnline } as InternetCubit,
  )
}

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

test('errors tell what is missing, and a new try keeps the title', async () => {
  const missing = create({ isLocated: false })
  await missing.initialize('b1')
  expect(missing.state).toEqual({ error: hasNoLocationSet })
  expect(getBannerById).not.toHaveBeenCalled()

  const offline = create({ isLocated: false, isOnline: false })
  getMerchantsByIds.mockResolvedValue(failure)
  await offline.initialize('b1')
  expect(offline.state).toEqual({ error: connection, banner })

  vi.useFakeTimers()
  getMerchantsByIds.mockResolvedValue(listOf())
  void offline.refresh()
  expect(offline.state).toEqual({ banner })
  await vi.advanceTimersByTimeAsync(500)
  expect(offline.state).toEqual({ error: location, banner })

  getBannerById.mockResolvedValue(failure)
  const unknown = create()
  await unknown.initialize('b1')
  expect(unknown.state).toEqual({ error: connection })
})
