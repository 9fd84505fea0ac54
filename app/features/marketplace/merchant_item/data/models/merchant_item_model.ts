import { model } from '@/app/core/model/model'
import { boolean, integer, isObject, number, numeric, optional, text, withDefault } from '@/app/core/model/readers'
import { ItemCatalog } from '@/app/features/marketplace/merchants/data/models/item_catalog'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'

export class Thumbnail extends model({ url: ['url', optional(text)] }) {}

/** An image comes as an object or as its bare address; a mere file name is none. */
function fromDynamicToImage(json: unknown): Thumbnail | undefined {
  if (typeof json === 'string') return json.includes('http') ? new Thumbnail({ url: json }) : undefined
  return isObject(json) ? Thumbnail.fromJson(json) : undefined
}

/** What has no place of its own comes last. */
export const lastOrder = 9_999_999

/** Something that a merchant sells. Its option groups are fetched on their own. */
export class MerchantItemModel extends model({
  id: ['_id', text],
  catalog: ['catalog', optional(text)],
  isSale: ['is_sale', withDefault(boolean, false)],
  corporateId: ['corporate_id', text],
  name: ['name', text],
  isOpenItem: ['isOpenItem', withDefault(boolean, true)],
  order: ['order', withDefault(integer, lastOrder)],
  merchants: ['merchants', optional((json): MerchantModel => MerchantModel.fromJson(json))],
  description: ['description', withDefault(text, '')],
  price: ['price', number],
  salePrice: ['sale_price', withDefault(numeric, 0)],
  saleText: ['sale_text', optional(text)],
  /** 0 means as many as one likes. */
  stock: ['stock', withDefault(number, 50)],
  thumbnail: ['thumbnail', optional(Thumbnail)],
  image: ['image', fromDynamicToImage],
  catalogSchedule: ['catalog_schedule', optional(ItemCatalog)],
  isCatalogInSchedule: ['isCatalogInSchedule', withDefault(boolean, true)],
  /** The item of the corporate that all its merchants derive theirs from. */
  parentItem: ['parent_item', text],
}) {}
