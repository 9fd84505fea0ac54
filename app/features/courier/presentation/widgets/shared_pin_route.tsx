import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './shared_pin_route.module.css'

interface SharedPinRouteProps {
  color: string
  title: string
  onTap: () => void
  /** The picture of the pin. */
  pin: string
  /** Shows that the point can be changed. */
  showEdit: boolean
}

/** Names a point of a route in its colour. */
export function SharedPinRoute({ color, title, onTap, pin, showEdit }: SharedPinRouteProps) {
  return (
    <button className={`filled ${styles.bar}`} style={{ backgroundColor: color }} onClick={onTap}>
      <span className={styles.pin}>
        <img src={pin} width={25} height={25} alt="" />
      </span>
      <span className={`two ${styles.title}`}>{title}</span>
      {showEdit && <Icon icon={AppIcons.pencil} size={20} className={styles.edit} />}
    </button>
  )
}
