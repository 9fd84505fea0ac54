import { expect, test } from 'vitest'
import { AttachmentModel } from '@/app/features/marketplace/merchant_item/data/models/attachment_model'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { MerchantPairCategoryItems } from '@/app/features/marketplace/merchants/data/models/merchant_pair_category_items'
import { describeMenu, offersOf } from './menus.ts'
import { describeOptions } from './options.ts'
import { describeShop, shops } from './shops.ts'

const sent = (answer: unknown): unknown => JSON.parse(JSON.stringify(answer))

test('the app can read every shop with its menu and options', () => {
  for (const shop of shops) {
    MerchantModel.fromJson(sent(describeShop(shop, shop.point)))
    for (const section of describeMenu(shop)) MerchantPairCategoryItems.fromJson(sent(section))
    const offers = offersOf(shop)
    for (const { product } of offers)
      for (const group of describeOptions(product.section, shop.corporate_id)) AttachmentModel.fromJson(sent(group))
    expect(new Set(offers.map(({ _id }) => _id)).size, shop.name).toBe(offers.length)
  }
  expect(Math.max(...shops.map((shop) => offersOf(shop).length))).toBeGreaterThan(400)
})
