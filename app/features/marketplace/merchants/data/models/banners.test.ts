import { expect, test } from 'vitest'
import { ActionType, Banners, BannerTarget } from './banners'

test.for([
  ['merchant_list', ActionType.merchantList],
  ['merchant_detail', ActionType.merchantDetail],
  ['web', ActionType.web],
  ['MERCHANT_LIST', ActionType.static],
  ['merchantList', ActionType.static],
  [3, ActionType.static],
  [undefined, ActionType.static],
] as const)('the action %s', ([action_type, expected]) => {
  expect(Banners.fromJson({ action_type }).actionType).toBe(expected)
})

test('a banner reads what it has, and writes members by their names', () => {
  const settings = (target?: string) => ({ url: { href: 'https://zuvi.example', target } })
  const banner = Banners.fromJson({ _id: 'b1', action_type: 'merchant_list', media: null, settings: settings('_self') })
  expect(banner.media).toBeUndefined()
  expect(banner.settings?.url?.target).toBe(BannerTarget.self)
  expect(Banners.fromJson({ settings: settings('self') }).settings?.url?.target).toBe(BannerTarget.other)
  expect(banner.toJSON()).toMatchObject({ action_type: 'merchantList', media: null, settings: settings('self') })
  expect(() => Banners.fromJson({ action_settings: { merchants_list: [7] } })).toThrow('merchants_list')
})
