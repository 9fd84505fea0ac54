import { record } from '@/app/core/model/value'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import { EnumOrderStatus, isOrderCancelled } from '@/app/features/order/enums/enum_order_status'
import type { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { centsOf, sumOf } from '@/app/utils/text/money'
import type { CartItem } from '../../data/models/cart_item'

interface Fields {
  merchant?: MerchantModel
  cartItems: readonly CartItem[]
  color: string
  /** The generation of the backend that the cart is ordered from. */
  apisVersion: EnumApisVersion
  /** The orders that there were when the cart was first to become one. They go with any change of its lines. */
  ordersBefore?: readonly string[]
}

export class CartState extends record<Fields>() {
  /** Of all lines that can be ordered. */
  get price(): number {
    return sumOf(this.cartItems.flatMap(({ disabled, price }) => (disabled ? [] : [price])))
  }

  /** The least that the merchant takes orders for. */
  get minimum(): number {
    return this.merchant?.settings?.deliveryMinimumOrderAmount ?? 0
  }

  get isBelowMinimum(): boolean {
    return centsOf(this.price) < centsOf(this.minimum)
  }

  get cartHasDisableItems(): boolean {
    return this.cartItems.some(({ disabled }) => disabled)
  }

  get cartHasAvailableItems(): boolean {
    return this.cartItems.some(({ isAvailable }) => isAvailable)
  }

  get cartHasDisabledAttachemtsOrOptions(): boolean {
    return this.cartItems.some(({ hasDisabledAttachmentOrOption }) => hasDisabledAttachmentOrOption)
  }

  get cartHasDisabledItemsAttachmentsOrOptions(): boolean {
    return this.cartHasDisableItems || this.cartHasDisabledAttachemtsOrOptions
  }

  /** Whether one of these orders is what the cart has become. None is bought before it is paid. */
  isBoughtWith(orders: readonly OrderModel[]): boolean {
    const { ordersBefore, merchant, cartItems } = this
    const own = namesOf(
      merchant?.name,
      cartItems.map(({ merchantItem: { name }, quantity }) => ({ name, quantity })),
    )
    return orders.some(
      (order) =>
        'items' in order &&
        ordersBefore?.includes(order.id) === false &&
        order.orderStatus !== EnumOrderStatus.pendingPayment &&
        !isOrderCancelled(order.orderStatus) &&
        namesOf(order.merchantName, order.items) === own,
    )
  }
}

/** A shop and what is had from it, as the customer reads them. */
const namesOf = (merchant: string | undefined, things: readonly { name: string; quantity: number }[]): string =>
  JSON.stringify([merchant, things.map(({ name, quantity }) => [name, quantity])])
