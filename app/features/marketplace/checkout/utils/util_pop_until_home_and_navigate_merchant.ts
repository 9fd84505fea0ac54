import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { SelectedMerchantCubit } from '@/app/features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'

/** Leads back to what a merchant sells, from wherever the customer is. */
export function utilPopUntilHomeAndNavigateMerchant(merchant: MerchantModel | undefined): void {
  ZuviRouter.popUntil('/home')
  if (!merchant) return
  const color = BusinessTypeConstanst.getColorFromBusinessId(merchant.businessType)
  void injector.get(SelectedMerchantCubit).getMerchantAndSetColor(color, merchant)
  void ZuviRouter.router.push('/merchant_details')
}
