import { expect, test } from 'vitest'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { linkToItem, linkToMerchant, readDeeplink, type Deeplink } from './deeplink'

const web = AppEndpoints.deeplinkBaseUrl
const item: Deeplink = { kind: 'corporate_item', corporateId: 'c1', parentItemId: 'i1' }
const category: Deeplink = { kind: 'category', businessTypeId: 'b1', categoryId: 'c1' }

test.for<[link: string, opens: Deeplink | undefined]>([
  [web, { kind: 'home' }],
  [`${web}?path=/`, { kind: 'home' }],
  [linkToMerchant('m1'), { kind: 'merchant', id: 'm1' }],
  [`${web}/merchant/detail/m1?utm_source=mail`, { kind: 'merchant', id: 'm1' }],
  [`${web}?utm_campaign=50%&path=%2Fmerchant%2Fdetail%2Fm1`, { kind: 'merchant', id: 'm1' }],
  [`${web}/merchant/detail/m1/item/7`, undefined],
  [linkToItem('c1', 'i1'), item],
  [`${web}/deeplink?path=/corporate/c1/i1/merchants`, item],
  [`${web}/corporate/i1/merchants`, undefined],
  [`${web}/corporate/merchant/c1`, { kind: 'corporate', id: 'c1' }],
  [`${web}/deeplink?path=/corporate/merchant/`, undefined],
  [`${web}/corporate/c1`, undefined],
  [`${web}/stepper-whatever`, { kind: 'courier' }],
  [`${web}/banner/merchant/detail/b1`, { kind: 'banner', id: 'b1' }],
  [`${web}/merchant/b1/c1`, category],
  [`${web}/country?path=/merchant/b1/c1`, category],
  [`${web}/merchant/b1`, { kind: 'category', businessTypeId: 'b1', categoryId: 'all' }],
  [`${web}/merchant`, undefined],
  [`${web}/yappy/success/o1`, { kind: 'order', id: 'o1' }],
  [`${web}/yappy/success/0`, undefined],
  [`${web}/yappy/fail/o1`, undefined],
  [
    `${web}/yappy/success/Callback%3Fa%3D1%26return_url%3Dhttps%3A%2F%2Fpay.example%2Forder%2Fo1%26b%3D2`,
    { kind: 'order', id: 'o1' },
  ],
  [`${web}/yappy/success/%E0%A4%A`, undefined],
  [`${web}/merchant/detail/%`, undefined],
  [`${web}/corporate/%2E%2E/../merchants`, undefined],
  [`${web}/help`, undefined],
])('%s', ([link, opens]) => {
  expect(readDeeplink(link)).toEqual(opens)
})
