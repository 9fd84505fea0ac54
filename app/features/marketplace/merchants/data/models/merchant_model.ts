import { model } from '@/app/core/model/model'
import {
  boolean,
  integer,
  isObject,
  listOf,
  number,
  optional,
  text,
  withDefault,
  readableOf,
} from '@/app/core/model/readers'
import { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import { DayModelEnum, ItemCatalog } from './item_catalog'
import { MerchantDiscounts } from './merchant_discounts'
import { SettingsModel } from './settings_model'

/** One of today's opening times, in minutes after midnight. */
export class DayModel extends model({
  day: ['day', text],
  startTime: ['start_time', integer],
  endTime: ['end_time', integer],
}) {}

export class MediaModelData extends model({ url: ['url', optional(text)] }) {}

/** A picture comes as an object or as its bare address. */
function getMediaData(json: unknown): MediaModelData | undefined {
  if (typeof json === 'string') return new MediaModelData({ url: json })
  return isObject(json) ? MediaModelData.fromJson(json) : undefined
}

export class MediaModel extends model({
  icon: ['icon', getMediaData],
  profile: ['profile', getMediaData],
}) {}

const getSettingsFromJson = (json: unknown) => (isObject(json) ? SettingsModel.fromJson(json) : undefined)

/** A shop of the marketplace. Its catalogue is fetched on its own. */
export class MerchantModel extends model({
  id: ['_id', optional(text)],
  enabled: ['enabled', optional(boolean)],
  name: ['name', optional(text)],
  phone: ['phone', optional(text)],
  businessType: ['business_type', optional(text)],
  corporateId: ['corporate_id', optional(text)],
  media: ['media', optional(MediaModel)],
  isAvailable: ['is_available', optional(boolean)],
  merchantTop: ['merchantTop', optional(integer)],
  location: ['location', optional(listOf(number))],
  addressDisplay: ['address_display', optional(text)],
  settings: ['settings', getSettingsFromJson],
  distance: ['distance', optional(number)],
  day: ['day', withDefault(listOf(DayModel), [])],
  order: ['order', optional(integer)],
  /** The item that a list offers with this merchant. */
  merchantItemModel: ['item', optional((json): MerchantItemModel => MerchantItemModel.fromJson(json))],
  catalogs: ['itemCatalog', optional(ItemCatalog)],
  /** 1 open, 2 closed. */
  merchantStatus: ['merchantStatus', withDefault(integer, 1)],
  nextAvalibleCatalog: ['next_avalible_catalog', optional(DayModelEnum)],
  isInTimeCatalog: ['isInTimeCatalog', optional(boolean)],
  closeSoon: ['close_soon', withDefault(boolean, false)],
  openSoon: ['open_soon', withDefault(boolean, false)],
  discounts: ['discounts', withDefault(readableOf(MerchantDiscounts), [])],
}) {
  get isClosed(): boolean {
    return this.merchantStatus === 2
  }
}
