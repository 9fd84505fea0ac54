import type { Value } from '@/app/core/model/value'

/** Appends a page to a list. Merchants may move between pages while a customer scrolls, but none is listed twice. */
export function utilAddMerchants<Entry extends Value>(
  merchants: readonly Entry[],
  page: readonly Entry[],
): readonly Entry[] {
  const isNew = (merchant: Entry, index: number) =>
    ![...merchants, ...page.slice(0, index)].some((other) => other.equals(merchant))
  return [...merchants, ...page.filter(isNew)]
}
