import { utilDateTimeAmOrPmWithCaps } from '@/app/utils/time/date_texts'
import type { OrderModel } from '../../../data/models/order_model'

/** When the order was delivered, as clocks in Panama show it: "5, marzo 2026 - 1:04 P.M." */
export function deliveryTimeOf({ timetable }: OrderModel): string {
  const deliveredAt = timetable?.delivered?.timestamp
  if (!deliveredAt) return ''
  const [year, month, ...time] = new Date(deliveredAt.getTime() - 5 * 3_600_000).toISOString().split(/\D/).map(Number)
  const there = new Date(year!, month! - 1, ...(time.slice(0, 3) as [number, number, number]))
  const monthName = there.toLocaleDateString('es', { month: 'long' })
  return `${there.getDate()}, ${monthName} ${year} - ${utilDateTimeAmOrPmWithCaps(there)}`
}
