import { expect, test, vi } from 'vitest'
import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { device } from '@/app/core/device/device'
import { preferences } from '@/app/core/preferences/preferences'
import { MarketFareModel } from '@/app/features/marketplace/checkout/data/models/market_fare_model'
import { MarketOrderCreationModel } from '@/app/features/marketplace/checkout/data/models/market_order_creation_model'
import { ActionType, Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { ZuviAnalytics } from './zuvi_analytics'

function create() {
  const firebase = vi.spyOn(device.analytics, 'logEvent').mockResolvedValue()
  const facebook = vi.spyOn(device.advertising, 'logEvent').mockResolvedValue()
  return { analytics: new ZuviAnalytics(), firebase, facebook }
}

const banner = Banners.fromJson({
  action_type: 'merchant_list',
  category: '607ee56c242d8b368c41b958',
  action_settings: { merchants_list: ['a', 'b'] },
})
const bannerParameters = { banner_name: 'Banner', business_type: 'Supermercados y farmacias' }
const tab = { business_type: 'Super y Farmacias' }

test.each<[(analytics: ZuviAnalytics) => void, ...[name: string, parameters: object][]]>([
  [
    (analytics) => analytics.logMarketplace('Super y Farmacias'),
    ['zuvi_inapp_super_y_farmacias', tab],
    ['zuvi_marketplace', tab],
  ],
  [
    (analytics) => analytics.logMarketplace('Super y Farmacias', { categoryType: 'Vinos' }),
    ['zuvi_marketplace', { ...tab, category_type: 'Vinos' }],
  ],
  [(analytics) => analytics.logMarketplaceSearch(), ['zuvi_marketplace_search', {}]],
  [(analytics) => analytics.logMarketplaceSearch({ search: 'té' }), ['zuvi_marketplace_search', { keyword: 'té' }]],
  [(analytics) => analytics.logCourierLocation('B'), ['location_confirmed_b', { point: 'b' }]],
  [(analytics) => analytics.logBanner(banner), ['zuvi_banner', bannerParameters]],
  [
    (analytics) => analytics.logBannerMerchantsList(banner),
    [
      'zuvi_banner_merchant_list',
      { ...bannerParameters, action_type: 'ActionType.merchantList', merchants_length: '2' },
    ],
  ],
])('an event goes to both services under its name: %s', (log, ...events) => {
  const { analytics, firebase, facebook } = create()
  log(analytics)
  expect(firebase.mock.calls).toEqual(events)
  expect(facebook.mock.calls).toEqual(events)
})

test('a purchase tells what was bought, at which price and who paid, also when it failed', () => {
  const { analytics, firebase, facebook } = create()
  const merchant = MerchantModel.fromJson({ name: 'Ana', settings: { metadata: { api_version: 'v3' } } })
  const order = new MarketOrderCreationModel({
    merchant,
    marketFare: MarketFareModel.fromJson({ total: 9.5, delivery_charges: 2, services_charges: 0.5, taxes: 0.7 }),
    cartItems: [],
    merchantNotes: '',
    driverNotes: '',
    paymentType: EnumPaymentType.yappy,
  })
  // The company pays only in shops of the older backend.
  void preferences.set({ isCorporate: true, isMarketCorporate: true, marketSelectCorporate: true })
  analytics.logOrderMarketPurchase(merchant, order, { orderResponse: { orderId: '52641' } })
  const purchase = { merchant_name: 'Ana', payment_method: 'yappy', is_corporate: '0', value: 9.5, tax: '0.70' }
  expect(firebase).toHaveBeenCalledWith(
    'purchase',
    expect.objectContaining({ ...purchase, shipping: '2.00', transactionId: '52641' }),
  )
  expect(facebook).toHaveBeenCalledWith('purchase', expect.objectContaining({ ...purchase, shipping: '0.50' }))
  analytics.logOrderMarketPurchase(merchant, order, { error: 'UserInDebt' })
  expect(firebase).toHaveBeenLastCalledWith('purchase', expect.objectContaining({ error: 'UserInDebt' }))
})

test('a service that fails is not noticed, and the other is told all the same', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const { analytics, firebase, facebook } = create()
  facebook.mockRejectedValue(new Error('offline'))
  analytics.logBannerTap(banner.copyWith({ actionType: ActionType.web }), 'banner_left')
  await vi.waitFor(() => expect(console.error).toHaveBeenCalledOnce())
  expect(firebase).toHaveBeenCalledOnce()
})
