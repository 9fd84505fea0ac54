import { model } from '@/app/core/model/model'
import { boolean, listOf, optional, text } from '@/app/core/model/readers'
import { Message } from './message'

/** A notice, and where its screen shows it. */
export class General extends model({
  show: ['show', optional(boolean)],
  message: ['message', optional(text)],
  position: ['position', optional(text)],
}) {}

/** That the total of an order may still change, worded for each kind of merchant. */
export class MarketplaceTotalVariableMessage extends model({
  show: ['show', optional(boolean)],
  market: ['market', optional(General)],
  restaurant: ['restaurant', optional(General)],
  servicesPay: ['services_pay', optional(General)],
  shopping: ['shopping', optional(General)],
}) {}

export class MarketplaceInfo extends model({
  totalVariableMessage: ['total_variable_message', optional(MarketplaceTotalVariableMessage)],
}) {}

export class CourierTotalVariableMessage extends model({
  show: ['show', optional(boolean)],
  general: ['general', optional(General)],
}) {}

export class CourierInfo extends model({
  totalVariableMessage: ['total_variable_message', optional(CourierTotalVariableMessage)],
}) {}

export class WarningMessages extends model({
  marketplace: ['marketplace', optional(MarketplaceInfo)],
  marketplaceDetail: ['marketplace_detail', optional(MarketplaceInfo)],
  courierDetail: ['courier_detail', optional(CourierInfo)],
  courier: ['courier', optional(CourierInfo)],
}) {}

export class AppContactInformation extends model({ whatsappSupport: ['whatsapp_support', optional(text)] }) {}

export class AppSettingsModel extends model({
  contactInformation: ['contact_information', optional(AppContactInformation)],
  warningMessages: ['warning_messages', optional(WarningMessages)],
  dynamicTexts: ['dynamic_texts', optional(listOf(Message))],
}) {}
