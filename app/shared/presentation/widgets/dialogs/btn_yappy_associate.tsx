import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './btn_yappy_associate.module.css'

/** An orange chip that leads on. What holds it answers the tap. */
export function BtnYappyAssociate({ text }: { text: string }) {
  return (
    <span className={styles.chip}>
      {text}
      <Icon icon={AppIcons.arrowRight} size={15} />
    </span>
  )
}
