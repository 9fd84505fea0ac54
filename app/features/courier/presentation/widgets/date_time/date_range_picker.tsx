/*
 * Shows a row of months that snaps into place and reports each date the customer clicks.
 * `useSnapList` tracks the present month as an item number, `monthAt` turns that number into a
 * date and `datesOf` fills the month with buttons. Selection and focus are kept apart: arrow keys
 * move only the focus, and a date is chosen when its button is pressed.
 */
import { useState, type CSSProperties, type KeyboardEvent } from 'react'
import { translate } from '@/app/core/localization/translate'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { actualDay, daysBetween } from '../../../utils/time_of_day'
import styles from './date_range_picker.module.css'
import { useSnapList } from './use_snap_list'

interface DateRangePickerProps {
  /** The first that can be chosen; the calendar opens on its month. */
  firstDate: Date
  initialDate: Date
  onSelectDate: (date: Date) => void
}

/**
 * Months count from 0, so this is 31 December 2100, the last date that can be chosen.
 */
const lastDate = new Date(2100, 11, 31)

/** A calendar to choose one date from; it shows two months where there is room. */
export function DateRangePicker({ firstDate, initialDate, onSelectDate }: DateRangePickerProps) {
  // Starts from `initialDate` once; a later change of that prop does not move the selection while
  // the calendar is mounted.
  const [selected, setSelected] = useState(initialDate)
  // Follows the focus through `onFocus`, and is both the date that arrow keys count from and the
  // tab stop while its month is the present one.
  const [focused, setFocused] = useState(initialDate)
  // The day defaults to the 1st, and months past December carry into the next year: from November
  // 2024, item 3 is month 13, which gives February 2025.
  const monthAt = (item: number) => new Date(firstDate.getFullYear(), firstDate.getMonth() + item)
  // Both end months count. From November 2024 the difference is 76 * 12 + 11 - 10 = 913, so there
  // are 914 items, numbered 0 to 913.
  const count = monthsBetween(firstDate, lastDate) + 1
  const { scroller, onScroll, stops, item, drawnItems, scrollTo } = useSnapList({
    count,
    initialItem: 0,
    reach: 2,
    stopClassName: styles.month!,
  })

  // Both limits are included, and whole days are compared.
  const canSelect = (date: Date) => daysBetween(firstDate, date) >= 0 && daysBetween(date, lastDate) >= 0
  const select = (date: Date) => {
    setSelected(date)
    onSelectDate(date)
  }
  const onKeyDown = (event: KeyboardEvent) => {
    const days = stepsOfKeys[event.key]
    // Other keys, such as Tab and Enter, keep their usual effect.
    if (!days) return
    // Without this the browser would also scroll the list by the arrow key.
    event.preventDefault()
    const date = actualDay(days, focused)
    // Finds only dates that are drawn and enabled; before `firstDate` or after `lastDate` the
    // focus stays where it is. Focusing a date in a neighbouring month lets the browser scroll it
    // into view, which in turn updates `item`.
    scroller.current!.querySelector<HTMLElement>(`[data-date="${keyOf(date)}"]:enabled`)?.focus()
  }
  // One date takes part in the tab order; arrow keys lead to the others.
  const reachable = monthsBetween(monthAt(item), focused) === 0 ? focused : item === 0 ? firstDate : monthAt(item)

  return (
    <div className={styles.calendar}>
      <div className={styles.arrows}>
        <button
          className="touch"
          aria-label={translate('previous_month')}
          disabled={item === 0}
          onClick={() => scrollTo(item - 1)}
        >
          <Icon icon={AppIcons.arrowLeft} size={18} />
        </button>
        <button
          className="touch"
          aria-label={translate('next_month')}
          disabled={item === count - 1}
          onClick={() => scrollTo(item + 1)}
        >
          <Icon icon={AppIcons.arrowRight} size={18} />
        </button>
      </div>
      <div ref={scroller} className={styles.months} onScroll={onScroll} onKeyDown={onKeyDown}>
        {stops}
        {drawnItems.map((month) => (
          <section key={month} className={styles.month} style={{ '--month': month } as CSSProperties}>
            <h2 className={styles.name}>{monthFormat.format(monthAt(month))}</h2>
            <div className={styles.days}>
              {weekdays.map((weekday) => (
                <abbr key={weekday} className={styles.weekday}>
                  {weekday}
                </abbr>
              ))}
              {datesOf(monthAt(month)).map((date) => (
                <button
                  key={date.getDate()}
                  className={styles.day}
                  style={{ gridColumnStart: date.getDay() + 1 }}
                  data-date={keyOf(date)}
                  disabled={!canSelect(date)}
                  aria-label={dateFormat.format(date)}
                  aria-pressed={daysBetween(date, selected) === 0}
                  aria-current={daysBetween(date, new Date()) === 0 ? 'date' : undefined}
                  tabIndex={daysBetween(date, reachable) === 0 ? 0 : -1}
                  onFocus={() => setFocused(date)}
                  onClick={() => select(date)}
                >
                  {date.getDate()}
                </button>
              ))}
            </div>
          </section>
        ))}
      </div>
    </div>
  )
}

/**
 * In days: left and right go to the next column, up and down a whole row of seven.
 */
const stepsOfKeys: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 }

const monthFormat = new Intl.DateTimeFormat(undefined, { month: 'long', year: 'numeric' })
const dateFormat = new Intl.DateTimeFormat(undefined, { dateStyle: 'full' })
const weekdayFormat = new Intl.DateTimeFormat(undefined, { weekday: 'short' })
/** From Sunday on, as the first week of 2023 began. */
const weekdays = Array.from({ length: 7 }, (_, day) => weekdayFormat.format(new Date(2023, 0, 1 + day)))

/**
 * Links a date to its button through `data-date`, so the buttons and the key handler must both use
 * it. The month is counted from 0: 5 March 2025 becomes `2025-2-5`, which is not meant for
 * display.
 */
const keyOf = (date: Date) => `${date.getFullYear()}-${date.getMonth()}-${date.getDate()}`

/**
 * Ignores the day of the month: from 31 January to 1 February is 1. Negative if `to` lies in an
 * earlier month.
 */
function monthsBetween(from: Date, to: Date): number {
  return (to.getFullYear() - from.getFullYear()) * 12 + to.getMonth() - from.getMonth()
}

function datesOf(month: Date): readonly Date[] {
  const [year, index] = [month.getFullYear(), month.getMonth()]
  // Day 0 of the following month is the last day of this one: for February 2024 it gives 29.
  // December works too, as month 12 carries into the next year.
  const count = new Date(year, index + 1, 0).getDate()
  return Array.from({ length: count }, (_, day) => new Date(year, index, day + 1))
}
