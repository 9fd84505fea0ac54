import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'

/** How long a delivery takes, such as "25 - 40 min". */
export function MerchantDetailsMerchantDeliveryTimes({
  merchant,
  prefix = '',
  otherwise = '30 - 40',
}: {
  merchant: MerchantModel
  prefix?: string
  /** What is said of a merchant that does not tell. */
  otherwise?: string
}) {
  const { minDeliveryTime, maxDeliveryTime } = merchant.settings ?? {}
  const isKnown = minDeliveryTime !== undefined && maxDeliveryTime !== undefined
  return `${prefix}${isKnown ? `${minDeliveryTime} - ${maxDeliveryTime}` : otherwise} min`
}
