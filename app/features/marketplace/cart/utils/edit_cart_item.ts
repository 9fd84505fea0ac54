import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { ItemDetailsPageFromEnum } from '@/app/features/marketplace/merchant_item/enums/item_details_page_from_enum'
import { SelectedItemCubit } from '@/app/features/marketplace/merchant_item/presentation/cubit/selected_item_cubit'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { SelectedMerchantCubit } from '@/app/features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import type { CartItem } from '../data/models/cart_item'

/** Opens the page of an item on what the customer has made of it. */
export function editCartItem(line: CartItem, merchant: MerchantModel): void {
  const color = BusinessTypeConstanst.getColorFromBusinessId(merchant.businessType)
  injector.get(SelectedMerchantCubit).selectMerchantAndColor(color, merchant)
  injector.get(SelectedItemCubit).setSelectedItem(true, !merchant.isClosed, line.merchantItem)
  void ZuviRouter.router.push('/item_details', { extra: { enum: ItemDetailsPageFromEnum.other, item: line } })
}
