/** What a shop is doing at whatever time one looks, so that people and tests always find every kind. */
export type Rhythm = 'open' | 'closed' | 'closing' | 'opening'

export const weekdays = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA']

const day = 24 * 60

/** For each quarter of the day: hours that hold all of it, and hours that hold none of it. */
const quarters = [
  { open: [0, 600], closed: [420, 1080] },
  { open: [300, 1020], closed: [780, 1260] },
  { open: [540, 1320], closed: [1140, 1380] },
  { open: [660, 1500], closed: [360, 1020] },
] as const

/** Today's opening and closing time in minutes after midnight, also after the next; open shops differ a little. */
export function hoursOf(rhythm: Rhythm, index = 0): readonly [number, number] {
  const now = new Date()
  const minute = now.getHours() * 60 + now.getMinutes()
  const soon = Math.ceil((minute + 15) / 30) * 30
  if (rhythm === 'closing') return [Math.max(0, soon - 480), soon]
  if (rhythm === 'opening') return [soon % day, (soon % day) + 480]
  const [start, end] = quarters[Math.floor(minute / 360)]![rhythm]
  const longer = rhythm === 'open' ? (index % 4) * 30 : 0
  return [Math.max(0, start - longer), end + longer]
}

export const clock = (minute: number) =>
  `${String(Math.floor(minute / 60) % 24).padStart(2, '0')}:${String(minute % 60).padStart(2, '0')}`
