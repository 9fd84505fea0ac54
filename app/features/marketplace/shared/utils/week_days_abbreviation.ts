/*
 * Turns dates and day codes into one set of lower-case abbreviations, and those into translated
 * names.
 */
import { translate } from '@/app/core/localization/translate'

export enum WeekDaysAbbreviation {
  mo = 'mo',
  tu = 'tu',
  we = 'we',
  th = 'th',
  fr = 'fr',
  sa = 'sa',
  su = 'su',
}

const { mo, tu, we, th, fr, sa, su } = WeekDaysAbbreviation
const fromMonday = [mo, tu, we, th, fr, sa, su]

export function getDayScheduleEnumFromString(code: string): WeekDaysAbbreviation | undefined {
  // Case does not matter, and an unknown code gives undefined.
  return fromMonday.find((day) => day === code.toLowerCase())
}

export function weekDayOf(date: Date): WeekDaysAbbreviation {
  // `getDay` counts from Sunday as 0, so Sunday becomes 6, the last place.
  return fromMonday[(date.getDay() + 6) % 7]!
}

const names = {
  mo: translate('monday'),
  tu: translate('tuesday'),
  we: translate('wednesday'),
  th: translate('thursday'),
  fr: translate('friday'),
  sa: translate('saturday'),
  su: translate('sunday'),
}

export const getWeekDayName = (day: WeekDaysAbbreviation): string => names[day]
