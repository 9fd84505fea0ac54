import { AppIcons } from '../../icons/app_icons'
import { Icon } from '../../icons/icon'
import styles from './app_icon_search.module.css'

interface AppIconSearchProps {
  color: string
  label?: string
  /** Without it, this is only a sign. */
  onTap?: () => void
}

export function AppIconSearch({ color, label, onTap }: AppIconSearchProps) {
  const icon = <Icon icon={AppIcons.search} size={22} color={color} />
  if (!onTap) return <span className={styles.search}>{icon}</span>
  return (
    <button className={styles.search} aria-label={label} onClick={onTap}>
      {icon}
    </button>
  )
}
