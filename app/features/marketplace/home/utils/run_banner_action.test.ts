import { beforeEach, expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { ServerFailure } from '@/app/core/error/failures'
import { Page } from '@/app/core/routes/page'
import { ZuviRouter } from '@/app/core/routes/router'
import { DeeplinksCubit } from '@/app/features/deeplinks/presentation/cubit/deeplinks_cubit'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { pages } from '@/app/features/marketplace/home/pages'
import { AppMembershipsCubit } from '@/app/features/marketplace/memberships/presentation/cubit/app_memberships_cubit'
import { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { IMerchantDetailsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchant_details_repository'
import { SelectedMerchantCubit } from '@/app/features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import { runBannerAction } from './run_banner_action'

const { router } = ZuviRouter
router.routes = pages
const getMerchantById = vi.fn<IMerchantDetailsRepository['getMerchantById']>()
const location = { location: {} as object | undefined }

const run = (banner: Banners) => runBannerAction(banner, new Page(router, router.top!))
const merchantBanner = (merchants_list?: string[]) =>
  Banners.fromJson({ _id: 'b/1', action_type: 'merchant_detail', action_settings: { merchants_list } })

beforeEach(() => {
  const repository = { getMerchantById, getMerchantByIdQuery: getMerchantById } as unknown as IMerchantDetailsRepository
  injector.registerSingleton(DeeplinksCubit, new DeeplinksCubit(repository, new SelectedMerchantCubit(repository)))
  injector.registerSingleton(LocationManagerCubit, location as unknown as LocationManagerCubit)
  injector.registerSingleton(AppMembershipsCubit, new AppMembershipsCubit({} as never))
  location.location = {}
  getMerchantById.mockReset()
  router.go('/home')
})

test.for([
  ['opens its merchant', { value: MerchantModel.fromJson({ _id: 'm1' }) }, ['m1'], '/merchant_details'],
  ['tells that its merchant cannot be had', { failure: new ServerFailure() }, ['m1'], undefined],
  ['tells that it names no merchant', { failure: new ServerFailure() }, undefined, undefined],
] as const)('a banner %s, and lets the next one work', async ([, answer, merchants, page]) => {
  getMerchantById.mockResolvedValue(answer)
  await run(merchantBanner(merchants && [...merchants]))
  expect(router.top).toMatchObject(page ? { location: page } : { kind: 'dialog' })
})

test('a merchant that is found late opens over nothing that the customer has opened meanwhile', async () => {
  getMerchantById.mockImplementation(async () => {
    void router.push('/profile')
    return { value: MerchantModel.fromJson({ _id: 'm1' }) }
  })
  await run(merchantBanner(['m1']))
  expect(router.top?.location).toBe('/profile')
})

test('a second tap waits for the first, and both hear of its error', async () => {
  let fail: (error: Error) => void = () => {}
  getMerchantById.mockImplementation(() => new Promise((_, reject) => (fail = reject)))
  const taps = ['m1', 'm2'].map((id) => run(merchantBanner([id])))
  fail(new Error('broken'))
  for (const tap of taps) await expect(tap).rejects.toThrow('broken')
  expect(getMerchantById.mock.calls).toEqual([['m1']])
})

test('without a place to deliver to, the list of a banner asks for it', async () => {
  location.location = undefined
  getMerchantById.mockResolvedValue({ failure: new ServerFailure() })
  await run(merchantBanner(['m1']))
  expect(router.top?.location).toBe('/merchant_list/banner/b%2F1')
})

test.for([
  [{ href: 'https://shop.example/', target: '_blank' }, ['https://shop.example/']],
  [{ href: 'intent://shop.example', target: '_blank' }, []],
  [{ href: 'https://shop.example' }, []],
  [{ target: '_blank' }, []],
  [undefined, []],
] as const)('the web banner %o opens %o', async ([url, opened]) => {
  const open = vi.spyOn(device.links, 'open').mockResolvedValue(true)
  await run(Banners.fromJson({ action_type: 'web', settings: { url } }))
  expect(open.mock.calls.flat()).toEqual(opened)
})
