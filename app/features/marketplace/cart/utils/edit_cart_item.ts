import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { ItemDetailsPageFromEnum } from '@/app/features/marketplace/merchant_item/enums/item_details_page_from_enum'
import { SelectedItemCubit } from '@/app/features/marketplace/merchant_item/presentation/cubit/selected_item_cubit'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { CartItem } from '../data/models/cart_item'

/** Opens the page of an item on what the customer has made of it. The shop that lies below the cart stays selected. */
export function editCartItem(line: CartItem, merchant: MerchantModel): void {
  injector.get(SelectedItemCubit).setSelectedItem(true, !merchant.isClosed, line.merchantItem)
  void ZuviRouter.router.push('/item_details', { extra: { enum: ItemDetailsPageFromEnum.other, item: line } })
}
