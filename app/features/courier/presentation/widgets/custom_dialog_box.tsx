import { use, type ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import { TitleIdContext } from '@/app/core/routes/title_id'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './custom_dialog_box.module.css'

interface CustomDialogBoxProps {
  /** Steps back from the calendar to the times, or closes the dialog. */
  onClose: () => void
  /** What picks the day and the time. */
  children: ReactNode
}

/** The dialog in which customers choose when their courier comes. */
export function CustomDialogBox({ onClose, children }: CustomDialogBoxProps) {
  return (
    <div className={styles.box}>
      <button className={styles.close} aria-label={translate('close')} onClick={onClose}>
        <Icon icon={AppIcons.close} size={28} />
      </button>
      <h1 id={use(TitleIdContext)} className={styles.title}>
        <Icon icon={AppIcons.clock} color="var(--brand)" className={styles.clock} />
        {translate('schedule_delivery')}
      </h1>
      {children}
    </div>
  )
}
