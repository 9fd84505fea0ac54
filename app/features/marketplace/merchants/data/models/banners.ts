import { model } from '@/app/core/model/model'
import { integer, listOf, optional, text, type Reader } from '@/app/core/model/readers'

/** What a tap on a banner does. */
export enum ActionType {
  static = 'static',
  web = 'web',
  merchantList = 'merchantList',
  merchantDetail = 'merchantDetail',
}

/** Where the page of a banner opens: outside the app, or within it. */
export enum BannerTarget {
  blank = 'blank',
  self = 'self',
  other = 'other',
}

/** The backend writes these members in its own way. */
const written =
  <T>(members: Record<string, T>, otherwise: T): Reader<T> =>
  (json) =>
    new Map<unknown, T>(Object.entries(members)).get(json) ?? otherwise

const { web, merchantList, merchantDetail } = ActionType
const actionType = written({ web, merchant_list: merchantList, merchant_detail: merchantDetail }, ActionType.static)
const target = written({ _self: BannerTarget.self, _blank: BannerTarget.blank }, BannerTarget.other)

export class BannersMedia extends model({
  url: ['url', optional(text)],
}) {}

/** The picture in three sizes. */
export class Media extends model({
  high: ['high', optional(BannersMedia)],
  half: ['half', optional(BannersMedia)],
  low: ['low', optional(BannersMedia)],
}) {}

export class ActionSettings extends model({
  merchantsList: ['merchants_list', optional(listOf(text))],
}) {}

export class BannerUrl extends model({
  href: ['href', optional(text)],
  target: ['target', target],
}) {}

export class BannerSettings extends model({
  url: ['url', optional(BannerUrl)],
}) {}

export class Banners extends model({
  id: ['_id', optional(text)],
  name: ['name', optional(text)],
  actionType: ['action_type', actionType],
  /** The id of a business type. */
  category: ['category', optional(text)],
  businessType: ['business_type', optional(text)],
  order: ['order', optional(integer)],
  media: ['media', optional(Media)],
  actionSettings: ['action_settings', optional(ActionSettings)],
  settings: ['settings', optional(BannerSettings)],
}) {}
