/*
 * Works out which opening time to show and puts it on the calendar. The merchant's ranges for the
 * day are tried first, then its weekly schedule. Both end in `onDate`, which turns minutes since
 * midnight into local dates. The clock is read anew in several steps, so tests have to freeze it.
 */
import { translate } from '@/app/core/localization/translate'
import { record } from '@/app/core/model/value'
import type { DayModelEnum } from '@/app/features/marketplace/merchants/data/models/item_catalog'
import type { DayModel, MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { WeeklySchedule } from '@/app/features/marketplace/merchants/data/models/settings_model'
import { orderBy } from '@/app/utils/lists/order_by'
import { utilDateTimeAmOrPm } from '@/app/utils/time/date_texts'
import { getWeekDayName, weekDayOf } from './week_days_abbreviation'

/** An opening time on the calendar. */
export class MerchantDaySchedule extends record<{ openingDate: Date; closingDate: Date }>() {}

type Minutes = Pick<DayModel, 'startTime' | 'endTime'>

/** The opening time to show for a merchant: the one that matters now, else the next that its week lists. */
export function utilGetMerchantTiming(merchant: MerchantModel): MerchantDaySchedule | undefined {
  const weekly = merchant.settings?.timings?.weeklySchedule
  const today = utilGetDaySchedule(merchant, weekly)
  // Only a merchant without ranges for the day gets a weekly time on its real date. Otherwise the
  // result is moved to today.
  return today ? onTodaysDate(today) : utilGetMerchantTimingFromWeeklySchedule(weekly)
}

/** The slot's times, always on today's date. */
export function utilGetDateTimeFromStartAndEndMinutes(slot?: DayModelEnum): MerchantDaySchedule | undefined {
  return slot && onTodaysDate(slot)
}

/** When an item can be had, such as "Disponible el viernes de 8:30AM a 10:00PM". */
export function getScheduleText(
  slot: DayModelEnum | undefined,
  { openingDate, closingDate }: MerchantDaySchedule,
): string {
  const [startTime, endTime] = [openingDate, closingDate].map((date) =>
    utilDateTimeAmOrPm(date).replaceAll(' ', '').toUpperCase(),
  ) as [string, string]
  const day = slot?.day
  // The day is named only when it is not today.
  if (!day || day === weekDayOf(new Date())) return translate('item_available_schedule', { startTime, endTime })
  return translate('item_not_available_card', { startTime, endTime, day: getWeekDayName(day).toLowerCase() })
}

/**
 * Seconds are dropped, so 13:00:59 is still 780.
 */
export function minuteOfDay(date: Date): number {
  return date.getHours() * 60 + date.getMinutes()
}

function utilGetDaySchedule(
  { day, merchantStatus, closeSoon }: MerchantModel,
  weekly: readonly WeeklySchedule[] | undefined,
): Minutes | undefined {
  const now = minuteOfDay(new Date())
  // `toSorted` copies, so the model's own list keeps its order.
  const byStart = day.toSorted(orderBy(({ startTime }) => startTime))
  // At 13:00 (780), with ranges 480-720 and 900-1320, a closed merchant gets 900-1320, but one
  // with `closeSoon` gets 480-720, the last that has begun.
  const chosen =
    merchantStatus === 1
      ? day.find(({ startTime, endTime }) => startTime <= now && now <= endTime)
      : closeSoon
        ? byStart.findLast(({ startTime }) => startTime <= now)
        : byStart.find(({ startTime }) => startTime >= now)
  // With no ranges at all, undefined sends the caller to the weekly schedule.
  if (chosen || !day.length) return chosen

  const next = utilGetMerchantTimingFromWeeklySchedule(weekly)
  // Only the times of the weekly entry are kept, not its date. Without such an entry the first
  // listed range serves, even if it is past.
  return next ? { startTime: minuteOfDay(next.openingDate), endTime: minuteOfDay(next.closingDate) } : day[0]
}

/** Today's opening time while it lasts, else the first that is listed for one of the next six days. */
function utilGetMerchantTimingFromWeeklySchedule(
  weekly: readonly WeeklySchedule[] = [],
): MerchantDaySchedule | undefined {
  const now = new Date()
  for (let days = 0; days < 7; days++) {
    // Days past the end of the month roll over into the next one.
    const date = new Date(now.getFullYear(), now.getMonth(), now.getDate() + days)
    const code = weekDayOf(date).toUpperCase()
    for (const entry of weekly) {
      // An entry without days ends the whole search, as do unreadable times below.
      if (!entry.days) return undefined
      if (!entry.days.includes(code)) continue
      const opening = minutesOf(entry.startTime)
      const closing = minutesOf(entry.endTime)
      if (opening === undefined || closing === undefined) return undefined
      const schedule = onDate(date, { startTime: opening, endTime: closing })
      // Both bounds are strict: at 17:00 sharp, a day that ends at 17:00 is passed over for a
      // later one.
      if (days > 0 || (schedule.openingDate < now && now < schedule.closingDate)) return schedule
    }
  }
  return undefined
}

/** "08:30" in minutes. Anything between the first and the last colon does not count. */
function minutesOf(time = ''): number | undefined {
  const pieces = time.split(':')
  // The pattern refuses empty pieces, which `Number` would turn into 0, so ":30" is unreadable.
  const [hours, minutes] = [pieces[0], pieces.at(-1)].map((piece) =>
    /^\s*[+-]?\d+\s*$/.test(piece!) ? Number(piece) : NaN,
  )
  const total = hours! * 60 + minutes!
  return Number.isNaN(total) ? undefined : total
}

const onTodaysDate = (minutes: Minutes) => onDate(new Date(), minutes)

function onDate(date: Date, { startTime, endTime }: Minutes): MerchantDaySchedule {
  // Minutes beyond 59 roll over: 510 becomes 08:30, and 1440 midnight of the next day.
  const at = (minutes: number) => new Date(date.getFullYear(), date.getMonth(), date.getDate(), 0, minutes)
  return new MerchantDaySchedule({ openingDate: at(startTime), closingDate: at(endTime) })
}
