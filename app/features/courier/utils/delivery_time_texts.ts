import { utilAddCero, utilGetDateTimeFormattedPmOrAm } from '@/app/utils/time/date_texts'

/** "2026-03-06 14:10:00", on the phone's clock. */
export function getDateTimeAPI(time: Date): string {
  const day = [time.getFullYear(), time.getMonth() + 1, time.getDate()].map(utilAddCero).join('-')
  return `${day} ${utilAddCero(time.getHours())}:${utilAddCero(time.getMinutes())}:00`
}

/** "6 mar, 02:10 pm" */
export function deliveryTimeText(time: Date): string {
  const day = time.toLocaleDateString('es', { day: 'numeric', month: 'short' }).replaceAll('.', '')
  const hour = time.getHours()
  const clock = `${utilAddCero(hour > 12 ? hour - 12 : hour)}:${utilAddCero(time.getMinutes())}`
  return `${day}, ${clock} ${utilGetDateTimeFormattedPmOrAm({ hour })}`
}
