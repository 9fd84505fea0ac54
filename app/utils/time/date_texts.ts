export function utilAddCero(number: number): string {
  return number <= 9 ? `0${number}` : `${number}`
}

export function utilGetDateTimeFormattedPmOrAm({ hour }: { hour: number }): string {
  return hour < 12 ? 'am' : 'pm'
}

export function utilDateTimeFormattedPmOrAm(date: Date): string {
  return utilGetDateTimeFormattedPmOrAm({ hour: date.getHours() })
}

/** "9:15 am" */
export function utilDateTimeAmOrPm(date: Date): string {
  return `${clockHour(date)}:${utilAddCero(date.getMinutes())} ${utilDateTimeFormattedPmOrAm(date)}`
}

/** "9:15 A.M." */
export function utilDateTimeAmOrPmWithCaps(date: Date): string {
  return utilDateTimeAmOrPm(date).replace('am', 'A.M.').replace('pm', 'P.M.')
}

/** "5 mar 2024 - 03:07 pm" */
export function getDateTimeOrder(date: Date): string {
  return orderDate(date, shortMonth(date))
}

/** "5 mar. 2024 - 03:07 pm" */
export function utilgetDateTimeFormated(date: Date): string {
  return orderDate(date, `${shortMonth(date).replaceAll('.', '')}.`)
}

/** "5 mar" */
export function dayAndMonth(date: Date): string {
  return `${date.getDate()} ${shortMonth(date)}`
}

/** The day of an ISO 8601 text, "31/12/2026", as it is written there; any other text as it comes. */
export function utilDateFormat(date: string | undefined): string {
  return (date ?? '').replace(/^(\d{4})-(\d\d)-(\d\d)([T ].*)?$/, '$3/$2/$1')
}

function orderDate(date: Date, month: string): string {
  const time = `${utilAddCero(clockHour(date))}:${utilAddCero(date.getMinutes())}`
  return `${date.getDate()} ${month.toLowerCase()} ${date.getFullYear()} - ${time} ${utilDateTimeFormattedPmOrAm(date)}`
}

const clockHour = (date: Date) => date.getHours() % 12 || 12

/** In the app's language, whatever the phone's. Made once: it takes longer than everything else about a date. */
const monthFormat = new Intl.DateTimeFormat('es', { month: 'short' })

const shortMonth = (date: Date) => monthFormat.format(date)
