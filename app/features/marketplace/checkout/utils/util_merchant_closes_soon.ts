import { preferences } from '@/app/core/preferences/preferences'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { utilGetMerchantTiming } from '@/app/features/marketplace/shared/utils/util_merchant_timing'

/** Whether a payment with Yappy may come when the merchant has closed. */
export function utilMerchantClosesSoon(merchant: MerchantModel | undefined): boolean {
  const closingDate = merchant && utilGetMerchantTiming(merchant)?.closingDate
  return closingDate !== undefined && Date.now() + preferences.yappyMerchantCloseTime * 60_000 >= closingDate.getTime()
}
