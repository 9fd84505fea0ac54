import { model } from '@/app/core/model/model'
import { boolean, integer, readableOf, optional, text, withDefault } from '@/app/core/model/readers'
import { lastOrder, MerchantItemModel } from '../../../merchant_item/data/models/merchant_item_model'

/** In sub-categories, unlike in categories, items that are switched off come along and are left out here. */
function getProductsFromJson(json: unknown): readonly MerchantItemModel[] {
  return readableOf((item) => (boolean(Object(item).enabled) ? [MerchantItemModel.fromJson(item)] : []))(json).flat()
}

/** Items that are switched off stay in their category, where they look sold out. */
function itemFromJson(json: unknown): MerchantItemModel {
  const item = MerchantItemModel.fromJson(json)
  return Object(json).enabled === false ? item.copyWith({ isOpenItem: false }) : item
}

export class MerchatSubCategory extends model({
  id: ['_id', text],
  corporate: ['corporate', text],
  name: ['name', text],
  order: ['order', withDefault(integer, lastOrder)],
  parentId: ['parent_id', text],
  enable: ['enable', optional(boolean)],
  products: ['products', getProductsFromJson],
}) {}

/** A category of a merchant's catalogue. */
export class MerchantPairCategoryItems extends model({
  categoryId: ['_id', text],
  name: ['name', text],
  products: ['products', readableOf(itemFromJson)],
  order: ['order', withDefault(integer, lastOrder)],
  subcategories: ['subcategories', readableOf(MerchatSubCategory)],
}) {}
