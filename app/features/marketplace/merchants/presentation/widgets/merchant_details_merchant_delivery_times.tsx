import type { MerchantModel } from '../../data/models/merchant_model'

/** How long a delivery takes, such as "25 - 40 min". */
export function MerchantDetailsMerchantDeliveryTimes({
  merchant,
  prefix = '',
}: {
  merchant: MerchantModel
  prefix?: string
}) {
  const { minDeliveryTime, maxDeliveryTime } = merchant.settings ?? {}
  const isKnown = minDeliveryTime !== undefined && maxDeliveryTime !== undefined
  return `${prefix}${isKnown ? `${minDeliveryTime} - ${maxDeliveryTime}` : '30 - 40'} min`
}
