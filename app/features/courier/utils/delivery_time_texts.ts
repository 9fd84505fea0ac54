import { utilAddCero } from '@/app/utils/time/date_texts'
import { TimeOfDay } from './time_of_day'

/** "2026-03-06 14:10:00", on the phone's clock. */
export function getDateTimeAPI(time: Date): string {
  const day = [time.getFullYear(), time.getMonth() + 1, time.getDate()].map(utilAddCero).join('-')
  return `${day} ${utilAddCero(time.getHours())}:${utilAddCero(time.getMinutes())}:00`
}

/** "6 mar, 02:10 pm" */
export function deliveryTimeText(time: Date): string {
  const day = time.toLocaleDateString('es', { day: 'numeric', month: 'short' }).replaceAll('.', '')
  return `${day}, ${TimeOfDay.of(time).text}`
}
