import { useState } from 'react'
import { translate } from '@/app/core/localization/translate'
import { actualDay } from '../../../utils/time_of_day'
import { Wheel } from './wheel'

interface DaySelectorProps {
  today: Date
  /** All days are counted from today. */
  firstDay: number
  initialDay: number
  onChange: (day: number) => void
}

/** The wheel of the coming three years, or as many as lead to its first choice. */
export function DaySelector({ today, firstDay, initialDay, onChange }: DaySelectorProps) {
  const [count] = useState(Math.max(1095, initialDay - firstDay + 1))
  return (
    <Wheel
      isFlat
      label={translate('day')}
      count={count}
      initialItem={initialDay - firstDay}
      textOf={(item) => dayText(today, firstDay + item)}
      onChange={(item) => onChange(firstDay + item)}
    />
  )
}

const format = new Intl.DateTimeFormat(undefined, { weekday: 'short', day: 'numeric', month: 'short' })
const names = [translate('today'), translate('tomorrow')]

function dayText(today: Date, day: number): string {
  const date = format.format(actualDay(day, today)).replaceAll('.', '')
  return names[day] ? `${names[day]}\n${date}` : date
}
