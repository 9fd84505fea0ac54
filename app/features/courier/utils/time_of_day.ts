import { Value } from '@/app/core/model/value'
import { utilAddCero, utilGetDateTimeFormattedPmOrAm } from '@/app/utils/time/date_texts'

/** An hour and a minute of any day. */
export class TimeOfDay extends Value {
  constructor(
    readonly hour: number,
    readonly minute: number,
  ) {
    super()
  }

  static of(date: Date): TimeOfDay {
    return new TimeOfDay(date.getHours(), date.getMinutes())
  }

  /** Since midnight. */
  get minutes(): number {
    return this.hour * 60 + this.minute
  }

  /** "02:10 pm". The hour after midnight reads "00". */
  get text(): string {
    const hour = this.hour > 12 ? this.hour - 12 : this.hour
    return `${utilAddCero(hour)}:${utilAddCero(this.minute)} ${utilGetDateTimeFormattedPmOrAm(this)}`
  }
}

/** The first time at or after this one that customers can choose. From 23:56 that is midnight. */
export function to5minutes(time: TimeOfDay): TimeOfDay {
  return actualHour(Math.ceil(time.minute / 5), new TimeOfDay(time.hour, 0))
}

/** So many steps of five minutes later, also past midnight. */
export function actualHour(steps: number, time: TimeOfDay): TimeOfDay {
  const date = dateTimeFromTimeOfDay(time)
  date.setMinutes(time.minute + steps * 5)
  return TimeOfDay.of(date)
}

function dateTimeFromTimeOfDay({ hour, minute }: TimeOfDay): Date {
  return new Date(2000, 0, 1, hour, minute)
}

/** The same time of day so many days later. */
export function actualDay(days: number, now = new Date()): Date {
  const date = new Date(now)
  date.setDate(now.getDate() + days)
  return date
}

/** How often midnight lies between them. */
export function daysBetween(from: Date, to: Date): number {
  const [start, end] = [from, to].map((date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()))
  return (end! - start!) / 86_400_000
}

/** Whether a time that was chosen to the minute has passed. */
export const isOver = (time: Date): boolean => time.getTime() + 60_000 <= Date.now()

/** Every time from one to another that customers can choose, in words. */
export function allHours(start: TimeOfDay, end: TimeOfDay): readonly string[] {
  const count = Math.max(0, Math.ceil((end.minutes - start.minutes + 1) / 5))
  return Array.from({ length: count }, (_, step) => to5minutes(actualHour(step, start)).text)
}
