import { wholeNumberOf } from '@/app/utils/text/whole_number_of'

/** Whether a saved card's expiry, such as "09/28", is over. A card is good until the end of its month. */
export function utilIsDateExpired(expiry: string): boolean {
  const [month, year] = expiry.split('/').map(wholeNumberOf)
  if (month === undefined || year === undefined) return false

  const today = new Date()
  const thisYear = today.getFullYear() - 2000
  return year < thisYear || (year === thisYear && month <= today.getMonth())
}
