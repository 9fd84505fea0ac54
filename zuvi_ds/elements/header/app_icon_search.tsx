import { AppIcons } from '../../icons/app_icons'
import { Icon } from '../../icons/icon'
import styles from './app_icon_search.module.css'

/** The sign of what looks like a search field. */
export const AppIconSearch = ({ color }: { color: string }) => (
  <span className={styles.search}>
    <Icon icon={AppIcons.search} size={22} color={color} />
  </span>
)
