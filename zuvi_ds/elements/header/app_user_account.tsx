/*
 * Draws an account button without state of its own: `isSignedIn` picks the icon and whether the
 * warning picture shows, and a tap calls `onTap` either way.
 */
import warning from '../../assets/images/warning.png'
import { AppIcons } from '../../icons/app_icons'
import { Icon } from '../../icons/icon'
import styles from './app_user_account.module.css'

interface AppUserAccountProps {
  /**
   * The button's only spoken name, as the icon is hidden from screen readers and the picture's
   * `alt` is empty.
   */
  label: string
  /** Without a session, the button warns. */
  isSignedIn: boolean
  onTap: () => void
}

export function AppUserAccount({ label, isSignedIn, onTap }: AppUserAccountProps) {
  return (
    <button className={styles.account} aria-label={label} onClick={onTap}>
      <Icon icon={isSignedIn ? AppIcons.userCircle : AppIcons.user} size={32} />
      {!isSignedIn && <img src={warning} alt="" />}
    </button>
  )
}
