import type { StatusDates, Timetable } from '../data/models/order_fields'

/** When an order was cancelled, if that is known. */
export function getCancelledTimeTable(timetable: Timetable): Date | undefined {
  const { cancelled, cancelledByCustomer, cancelledByMerchant, rejected, returned } = timetable
  const changes = [cancelled, cancelledByCustomer, cancelledByMerchant, rejected, returned]
  const first = (read: (change: StatusDates) => Date | undefined) =>
    changes.flatMap((change) => (change && read(change)) ?? [])[0]
  return first(({ timestamp }) => timestamp) ?? first(({ timestamps }) => timestamps)
}

const dayMs = 86_400_000

/** How many working days have passed since a date, in whole days from that hour. Holidays count as working days. */
export function totalWorkingDays(date: Date): number {
  const days = Math.max(0, Math.floor((Date.now() - date.getTime()) / dayMs))
  const weekdays = Array.from({ length: days }, (_, index) =>
    new Date(date.getTime() + (index + 1) * dayMs).getUTCDay(),
  )
  return weekdays.filter((weekday) => weekday !== 0 && weekday !== 6).length
}

/** Whether the money of a cancelled order should have come back by now. */
export function isWorkingDaysOrderMarketplace(timetable: Timetable | undefined): boolean {
  const date = timetable && getCancelledTimeTable(timetable)
  return date !== undefined && totalWorkingDays(date) >= 3
}
