/*
 * Lets the customer combine a day and a time, on wheels or by way of a calendar, and reports the
 * result as one `Date`. Everything is counted from `createdAt`, the moment the picker began: day 0
 * is that day, and its times start at that hour. `TimePicker` holds this moment and uses it as the
 * key of `TimesFrom`, so a new moment discards all state inside and builds the choice again. The
 * wheels change `choice` directly, while a date from the calendar waits in `dayInCalendar` until
 * it is confirmed.
 */
import { useState } from 'react'
import { translate } from '@/app/core/localization/translate'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { useResumed } from '@/app/utils/hooks/use_resumed'
import { wait } from '@/app/utils/time/wait'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { actualDay, allHours, daysBetween, isOver, to5minutes, TimeOfDay } from '../../../utils/time_of_day'
import { DateRangePicker } from './date_range_picker'
import { DaySelector } from './day_selector'
import { getIndexTime, HourSelector } from './hour_selector'
import styles from './time_picker.module.css'

interface TimePickerProps {
  /** The wheels; otherwise the calendar. */
  showTimeList: boolean
  /** From when on customers can choose on every day but today. */
  openTime: TimeOfDay
  closeTime: TimeOfDay
  initial?: Date
  onSetDateTime: (time: Date) => void
  /** Asks for the wheels or the calendar. */
  onChangePicker: (showTimeList: boolean) => void
  /** Closes the dialog around the picker. */
  onDone: () => void
}

/** Lets customers choose a day and a time for later. */
export function TimePicker({ initial, ...props }: TimePickerProps) {
  // `wanted` is the time to start from: first the `initial` of the caller, later whatever
  // `onOutdated` hands over.
  const [{ createdAt, wanted }, setStart] = useState(() => ({ createdAt: new Date(), wanted: initial }))
  return (
    <TimesFrom
      key={createdAt.getTime()}
      {...props}
      createdAt={createdAt}
      initial={wanted}
      onOutdated={(wanted) => setStart({ createdAt: new Date(), wanted })}
    />
  )
}

interface TimesFromProps extends TimePickerProps {
  createdAt: Date
  /** Time has passed over the choice, or over midnight. Tells the choice if it still lies ahead. */
  onOutdated: (wanted?: Date) => void
}

function TimesFrom({
  createdAt,
  showTimeList,
  openTime,
  closeTime,
  initial,
  onSetDateTime,
  onChangePicker,
  onDone,
  onOutdated,
}: TimesFromProps) {
  const now = TimeOfDay.of(createdAt)
  // Days are counted from today. Late in the evening nothing is left of it.
  const [firstDay] = useState(() => (allHours(now, closeTime).length > 0 ? 0 : 1))
  const openHourOf = (day: number) => (day === 0 ? now : openTime)

  // A day before the first possible one is raised to it. The time is kept only if it lies a whole
  // number of 5-minute steps after the start: from 7:00, 9:30 is step 30 and stays, while 9:32
  // would be step 30.4 and falls back to 7:00.
  const [choice, setChoice] = useState(() => {
    const day = Math.max(firstDay, initial ? daysBetween(createdAt, initial) : 0)
    const start = to5minutes(openHourOf(day))
    const time = initial ? TimeOfDay.of(initial) : start
    return { day, time: getIndexTime(start, time) > 0 ? time : start }
  })
  const [dayInCalendar, setDayInCalendar] = useState(choice.day)
  const [look, setLook] = useState<'ready' | 'busy' | 'done'>('ready')

  const { day, time } = choice
  // `setHours` returns milliseconds, hence the outer `new Date`. Seconds are zeroed so that the
  // result falls exactly on the minute.
  const chosen = new Date(actualDay(day, createdAt).setHours(time.hour, time.minute, 0, 0))
  // Also the key of the hour wheel below. `HourSelector` works out its list once, when it mounts,
  // so a day that begins at another time needs a new wheel.
  const openHour = openHourOf(day)
  const setTime = (time: TimeOfDay) => setChoice(({ day }) => ({ day, time }))
  /** The time stays, unless the day begins at another. */
  const setDay = (day: number) => {
    // `openHour` still belongs to the day being left. From day 1 to day 2 both start at `openTime`
    // and the time stays; from day 1 to today the start becomes `now`, and the time normally jumps
    // to the first one there.
    const start = openHourOf(day)
    setChoice(({ time }) => ({ day, time: start.equals(openHour) ? time : to5minutes(start) }))
  }

  const openCalendar = () => {
    // Drops a date that was picked in the calendar earlier but never confirmed.
    setDayInCalendar(choice.day)
    onChangePicker(false)
  }
  const confirm = () => {
    // Goes through `setDay`, so a date from the calendar follows the same rule for the time as one
    // from the wheel.
    setDay(dayInCalendar)
    onChangePicker(true)
  }
  // After midnight `createdAt` is no longer today, so every day number would be off by one even if
  // the chosen time still lies ahead.
  const isOutdated = () => isOver(chosen) || daysBetween(createdAt, new Date()) > 0
  const beginAnew = () => onOutdated(isOver(chosen) ? undefined : chosen)
  useResumed(() => {
    // Beginning anew while busy or done would remount the picker and throw away the running
    // confirmation.
    if (look === 'ready' && isOutdated()) beginAnew()
  })
  const schedule = async () => {
    if (look !== 'ready') return
    // Checked again on the tap, because time passes while the dialog is open.
    if (isOutdated()) return beginAnew()
    setLook('busy')
    // The time is reported before the waits, which only leave the loading state and the check mark
    // in sight: the dialog closes after about 1.4 seconds.
    onSetDateTime(chosen)
    await wait(1100)
    setLook('done')
    await wait(300)
    onDone()
  }

  return (
    <div className={styles.picker} data-biz="home">
      {showTimeList ? (
        <div className={styles.wheels} inert={look !== 'ready'}>
          <DaySelector today={createdAt} firstDay={firstDay} initialDay={choice.day} onChange={setDay} />
          <div key={openHour.minutes} className={styles.hours}>
            <HourSelector openHour={openHour} closeHour={closeTime} initialTime={choice.time} onChange={setTime} />
          </div>
          <button className={`touch ${styles.calendar}`} aria-label={translate('choose_date')} onClick={openCalendar}>
            <Icon icon={AppIcons.calendar} size={22} />
          </button>
        </div>
      ) : (
        <DateRangePicker
          firstDate={actualDay(firstDay, createdAt)}
          initialDate={actualDay(choice.day, createdAt)}
          onSelectDate={(date) => setDayInCalendar(daysBetween(createdAt, date))}
        />
      )}
      <div className={styles.button}>
        <SharedAcceptBtn
          text={translate(showTimeList ? 'schedule' : 'confirm')}
          height={40}
          fontSize={19}
          fontWeight={700}
          isLoading={look === 'busy'}
          showCheck={look === 'done'}
          onTap={showTimeList ? () => void schedule() : confirm}
        />
      </div>
    </div>
  )
}
