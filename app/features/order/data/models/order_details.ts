/*
 * Describes how an order is carried out and paid: vehicle, courier, stops, chosen goods and means
 * of payment. `OrderDetails` gathers the smaller models and reaches orders of both kinds through
 * `orderFields`. A missing `cart` becomes an empty list, but `tasks` and the nested models may be
 * undefined, so readers must check those first. Yes-or-no answers come as integers in
 * `isImmediate`, `isOneway` and `isCorporate`, but as a boolean in `hasOrderAdjustment`.
 */
import { model } from '@/app/core/model/model'
import {
  boolean,
  fromDynamicToStringOrNull,
  getDateTime,
  integer,
  listOf,
  number,
  optional,
  text,
  withDefault,
} from '@/app/core/model/readers'
import { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { Delivery } from './delivery'
import { OrderPayments } from './order_payments'

/**
 * Any of the three may be undefined, even when the vehicle type itself is there.
 */
export class VehicleType extends model({
  id: ['id', optional(text)],
  name: ['name', optional(text)],
  keyword: ['keyword', optional(text)],
}) {}

/** The courier. */
export class Fleet extends model({
  fleetId: ['fleet_id', withDefault(integer, 0)],
  fleetImage: ['fleet_image', withDefault(text, '')],
  fleetThumbImage: ['fleet_thumb_image', withDefault(text, '')],
  phone: ['phone', withDefault(text, '')],
  firstName: ['first_name', withDefault(text, '')],
  lastName: ['last_name', withDefault(text, '')],
  id: ['id', withDefault(text, '')],
}) {}

/**
 * A missing price counts as 0, so it can be added up without a check.
 */
export class Option extends model({
  name: ['name', withDefault(text, '')],
  price: ['price', withDefault(number, 0)],
}) {}

/**
 * Must stay below `Option` and above `Cart`: each class is used by the next one's field map as
 * soon as the module loads.
 */
export class Customization extends model({
  title: ['title', withDefault(text, '')],
  options: ['options', withDefault(listOf(Option), [])],
}) {}

/** A line of what was ordered, as it was chosen. */
export class Cart extends model({
  quantity: ['quantity', fromDynamicToStringOrNull],
  customizations: ['customizations', withDefault(listOf(Customization), [])],
  name: ['name', withDefault(text, '')],
  notes: ['notes', withDefault(text, '')],
  price: ['price', withDefault(number, 0)],
}) {}

/** Where the order was placed: "api" for partners' own shops. */
export class RequestMetadata extends model({ platform: ['platform', optional(text)] }) {}

/** How an order is carried out and paid. */
export class OrderDetails extends model({
  vehicleType: ['vehicle_type', optional(VehicleType)],
  clientId: ['client_id', optional(text)],
  /** 0 when it waits for its `deliveryTime`. */
  isImmediate: ['is_immediate', optional(integer)],
  isOneway: ['is_oneway', optional(integer)],
  nmiCardId: ['nmi_card_id', optional(integer)],
  /** The page on which it is paid with Yappy. */
  callbackUrl: ['callback_url', optional(text)],
  deliveryTime: ['delivery_time', getDateTime],
  tasks: ['tasks', optional(listOf(Delivery))],
  category: ['category', optional(text)],
  /** 1 when a company pays. */
  isCorporate: ['is_corporate', optional(integer)],
  fleet: ['fleet', optional(Fleet)],
  cancelledReason: ['cancelled_reason', optional(text)],
  cart: ['cart', withDefault(listOf(Cart), [])],
  clientPaymentMethod: ['client_payment_method', optional(CardResponseModel)],
  payments: ['payments', optional(OrderPayments)],
  hasOrderAdjustment: ['has_order_adjustment', optional(boolean)],
  requestMetadata: ['request_metadata', optional(RequestMetadata)],
}) {}
