import { record } from '@/app/core/model/value'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { centsOf, sumOf } from '@/app/utils/text/money'
import type { CartItem } from '../../data/models/cart_item'

interface Fields {
  merchant?: MerchantModel
  cartItems: readonly CartItem[]
  color: string
  /** The generation of the backend that the cart is ordered from. */
  apisVersion: EnumApisVersion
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
}
