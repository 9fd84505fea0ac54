import type { MerchantModel } from '../data/models/merchant_model'

/** Appends a page to a list. Merchants may move between pages while a customer scrolls, but none is listed twice. */
export function utilAddMerchants(
  merchants: readonly MerchantModel[],
  page: readonly MerchantModel[],
): readonly MerchantModel[] {
  const isNew = (merchant: MerchantModel, index: number) =>
    ![...merchants, ...page.slice(0, index)].some((other) => other.equals(merchant))
  return [...merchants, ...page.filter(isNew)]
}
