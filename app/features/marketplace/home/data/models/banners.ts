import { model } from '@/app/core/model/model'
import { listOf, memberOf, optional, text } from '@/app/core/model/readers'

/** What a tap on a banner does. */
export enum ActionType {
  static = 'static',
  web = 'web',
  merchantList = 'merchant_list',
  merchantDetail = 'merchant_detail',
}

export class ActionSettings extends model({
  merchantsList: ['merchants_list', optional(listOf(text))],
}) {}

export class Banners extends model({
  name: ['name', optional(text)],
  actionType: ['action_type', memberOf(ActionType, ActionType.static)],
  /** The id of a business type. */
  category: ['category', optional(text)],
  actionSettings: ['action_settings', optional(ActionSettings)],
}) {}
