import { memo } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import { SharedItemThumbnail } from '@/app/features/marketplace/merchant_item/presentation/widgets/shared_item_thumbnail'
import { utilItemOnItemTapAction } from '@/app/features/marketplace/merchant_item/utils/util_item_on_item_tap_action'
import { MerchantDetailsItemPrice } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_details_item_price'
import { utilGetItemImageUrl } from '@/app/features/marketplace/shared/utils/util_get_item_image_url'
import { SelectedMerchantCubit } from '../cubit/selected_merchant_cubit'
import styles from './merchant_details_item_card.module.css'

/** An item as its merchant's catalogue lists it. */
export const MerchantDetailsItemCard = memo(({ item }: { item: MerchantItemModel }) => (
  <button className={styles.card} data-open={item.isOpenItem} onClick={() => utilItemOnItemTapAction(false, item)}>
    <span className={styles.info}>
      <span className={`two ${styles.name}`}>{item.name}</span>
      <span className={styles.rest}>
        {item.description && <span className={`two ${styles.description}`}>{item.description}</span>}
        <MerchantDetailsItemPrice item={item} />
      </span>
    </span>
    <MerchantDetailsItemImage item={item} />
  </button>
))
MerchantDetailsItemCard.displayName = 'MerchantDetailsItemCard'

/** The picture, with how many the cart holds if it is this merchant's. */
function MerchantDetailsItemImage({ item }: { item: MerchantItemModel }) {
  const { merchant } = useCubit(SelectedMerchantCubit).state
  const quantity = useCubitState(CartCubit, (cart) => {
    if (merchant && cart.merchant?.id !== merchant.id) return 0
    const lines = cart.cartItems.filter(({ merchantItem }) => merchantItem.parentItem === item.parentItem)
    return lines.reduce((sum, line) => sum + line.quantity, 0)
  })
  return <SharedItemThumbnail url={utilGetItemImageUrl(item)} color="var(--biz)" quantity={quantity} />
}
