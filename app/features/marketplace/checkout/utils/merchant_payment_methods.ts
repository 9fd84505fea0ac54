/*
 * Looks up a payment method by name in a merchant's settings; a missing merchant or missing
 * settings count as not accepted.
 */
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'

const accepts = (merchant: MerchantModel | undefined, method: string): boolean =>
  merchant?.settings?.paymentMethods.includes(method) ?? false

export const utilMerchantHasYappyPayment = (merchant?: MerchantModel): boolean => accepts(merchant, 'yappy')

export const utilMerchantHasNmiPayment = (merchant?: MerchantModel): boolean => accepts(merchant, 'credit_card')
