import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'

/** The smallest picture that an item has. */
export function utilGetItemImageUrl({ thumbnail, image }: MerchantItemModel): string | undefined {
  return thumbnail?.url || image?.url || undefined
}
