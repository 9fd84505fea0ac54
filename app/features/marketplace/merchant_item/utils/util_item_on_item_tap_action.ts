import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { SelectedMerchantCubit } from '@/app/features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import type { MerchantItemModel } from '../data/models/merchant_item_model'
import { SelectedItemCubit } from '../presentation/cubit/selected_item_cubit'

/** Opens the page of an item that the selected merchant sells. */
export function utilItemOnItemTapAction(fromSearch: boolean, item: MerchantItemModel): void {
  const { loadedMerchant: merchant } = injector.get(SelectedMerchantCubit).state
  injector.get(SelectedItemCubit).setSelectedItem(fromSearch, !merchant?.isClosed, item)
  if (!merchant) return
  injector.get(CartCubit).setMerchant(merchant)
  void ZuviRouter.router.push('/item_details')
}
