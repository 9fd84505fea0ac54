import { preferences } from '@/app/core/preferences/preferences'

/** By then, orders and debts tell what has come of it. */
const longestMs = 10 * 60_000

/**
 * Pays, unless the phone has just ended the app while the same was being paid: that may have gone through, so `unheard` is
 * the outcome first, and nobody pays twice without having heard so.
 */
export async function payHeard<T>(payment: string, unheard: T, pay: () => Promise<T>): Promise<T> {
  const { unheardPayment, unheardSince = 0 } = preferences
  const isUnheard = unheardPayment === payment && Date.now() < unheardSince + longestMs
  void preferences.set({ unheardPayment: isUnheard ? '' : payment, unheardSince: Date.now() })
  if (isUnheard) return unheard
  const outcome = await pay()
  void preferences.set({ unheardPayment: '' })
  return outcome
}
