import { model } from '@/app/core/model/model'
import { integer, listOf, number, optional, text } from '@/app/core/model/readers'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { getEnumApisVersionFromJson } from '@/app/utils/calls/util_api_version'
import { CartItem } from './cart_item'

/** The cart as the phone keeps it. */
export class CartEntity extends model({
  /** ARGB, as a whole number. */
  color: ['color', integer],
  price: ['price', number],
  merchant: ['merchant', optional(MerchantModel)],
  cartItems: ['cart_items', listOf(CartItem)],
  /** The generation of the backend that it is ordered from. */
  apisVersion: ['apis_version', getEnumApisVersionFromJson],
  ordersBefore: ['orders_before', optional(listOf(text))],
}) {}
