import { useState } from 'react'
import { translate } from '@/app/core/localization/translate'
import { actualHour, allHours, to5minutes, type TimeOfDay } from '../../../utils/time_of_day'
import { Wheel } from './wheel'

interface HourSelectorProps {
  openHour: TimeOfDay
  closeHour: TimeOfDay
  initialTime: TimeOfDay
  onChange: (time: TimeOfDay) => void
}

/** The wheel of a day's times, from the first after `openHour` on. */
export function HourSelector({ openHour, closeHour, initialTime, onChange }: HourSelectorProps) {
  const [hours] = useState(() => allHours(openHour, closeHour))
  return (
    <Wheel
      label={translate('hour')}
      count={hours.length}
      initialItem={getIndexTime(to5minutes(openHour), initialTime)}
      textOf={(item) => hours[item]!}
      onChange={(item) => onChange(to5minutes(actualHour(item, openHour)))}
    />
  )
}

/** How many steps a time is from the start; 0 if no step leads there. */
export function getIndexTime(start: TimeOfDay, target: TimeOfDay): number {
  const steps = (target.minutes - start.minutes) / 5
  return steps > 0 && Number.isInteger(steps) ? steps : 0
}
