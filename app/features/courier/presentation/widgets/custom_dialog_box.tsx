/*
 * Frames the time picker with a title and a cross, and fixes the daily times it offers to between
 * 7:00 and 23:55. Which view is open is kept here and not in `TimePicker`, because the cross
 * depends on it as well: it closes the dialog from the wheels but only returns to them from the
 * calendar.
 */
import { use, useState } from 'react'
import { translate } from '@/app/core/localization/translate'
import { TitleIdContext } from '@/app/core/routes/title_id'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TimeOfDay } from '../../utils/time_of_day'
import styles from './custom_dialog_box.module.css'
import { TimePicker } from './date_time/time_picker'

interface CustomDialogBoxProps {
  /** What was chosen before. */
  initial?: Date
  /**
   * Called before `close` when a time is scheduled; the cross calls `close` alone.
   */
  onChoose: (time: Date) => void
  close: () => void
}

/** The dialog in which customers choose when their courier comes. Its cross also leads back from the calendar. */
export function CustomDialogBox({ initial, onChoose, close }: CustomDialogBoxProps) {
  const [showTimeList, setShowTimeList] = useState(true)
  return (
    <div className={styles.box}>
      <button
        className={styles.close}
        aria-label={translate('close')}
        onClick={() => (showTimeList ? close() : setShowTimeList(true))}
      >
        <Icon icon={AppIcons.close} size={28} />
      </button>
      <h1 id={use(TitleIdContext)} className={styles.title}>
        <Icon icon={AppIcons.clock} color="var(--brand)" className={styles.clock} />
        {translate('schedule_delivery')}
      </h1>
      <TimePicker
        showTimeList={showTimeList}
        openTime={new TimeOfDay(7, 0)}
        closeTime={new TimeOfDay(23, 55)}
        initial={initial}
        onSetDateTime={onChoose}
        onChangePicker={setShowTimeList}
        onDone={close}
      />
    </div>
  )
}
