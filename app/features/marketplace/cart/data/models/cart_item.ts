import { model } from '@/app/core/model/model'
import { boolean, integer, listOf, number, optional, text } from '@/app/core/model/readers'
import { SelectedAttachmentEntity } from '@/app/features/marketplace/merchant_item/data/models/attachment_model'
import { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'

/** A line of the cart. */
export class CartItem extends model({
  uid: ['uid', text],
  /** What the customer wants the merchant to know. */
  description: ['description', text],
  /** Of the whole line, with its options. */
  price: ['price', number],
  quantity: ['quantity', integer],
  merchantItem: ['merchant_item', MerchantItemModel],
  selectecAttachments: ['selectec_attachments', listOf(SelectedAttachmentEntity)],
  /** The backend no longer sells the item. */
  disabled: [undefined, optional(boolean)],
}) {
  /** Whether it can be ordered as it is. */
  get isAvailable(): boolean {
    return !this.disabled && !this.hasDisabledAttachmentOrOption
  }

  /** The backend no longer has one of the options, or a whole group. */
  get hasDisabledAttachmentOrOption(): boolean {
    return this.selectecAttachments.some(
      ({ disabled, selectedItems }) => disabled || selectedItems.some((option) => option.disabled),
    )
  }
}
