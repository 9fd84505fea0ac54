import { SharedSheetCustomDialog } from '@/app/shared/presentation/widgets/dialogs/shared_sheet_custom_dialog'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import exclamationAdd from '@/assets/images/exclamation_add.png'
import exclamationError from '@/assets/images/exclamation_error.png'
import logo from '@/assets/images/pricesmart_logo.png'
import styles from './show_club_message.module.css'

/** Its name, and what it does once the message has closed. */
type Button = readonly [name: string, onTap?: () => void]

interface ClubMessage {
  title: string
  body: string
  /** It comes from the club. */
  hasLogo?: boolean
  /** Nothing has gone wrong for good. */
  isNotice?: boolean
  /** The main one, another, and one that stands below the card. */
  buttons: readonly [Button, Button?, Button?]
}

/** Tells customers something about their membership. */
export function showClubMessage({ title, body, hasLogo, isNotice, buttons }: ClubMessage): void {
  const [main, second, last] = buttons
  void utilShowAlertDialog(
    (close) => {
      const tap = ([, onTap]: Button) => {
        close()
        onTap?.()
      }
      return (
        <div className={styles.place}>
          <SharedSheetCustomDialog
            title={title}
            body={body}
            color={isNotice ? 'var(--notice)' : 'var(--error)'}
            image={isNotice ? exclamationAdd : exclamationError}
            imageWidget={hasLogo ? <img src={logo} width={169} alt="PriceSmart" /> : undefined}
            btnName={main[0]}
            onPressed={() => tap(main)}
            secondBtnName={second?.[0]}
            onPressedSecondBtn={second && (() => tap(second))}
            secondBtnFontWeight={last && 700}
          />
          {last && (
            <button className={styles.last} onClick={() => tap(last)}>
              {last[0]}
            </button>
          )}
        </div>
      )
    },
    { isDismissible: last !== undefined },
  )
}
