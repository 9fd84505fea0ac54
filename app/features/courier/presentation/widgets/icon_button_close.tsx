/*
 * Draws a close button that is nothing but a cross. Having no text, it is named for screen readers
 * by its translated label; what closing means is up to onTap.
 */
import { translate } from '@/app/core/localization/translate'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './icon_button_close.module.css'

export function IconButtonClose({ onTap }: { onTap: () => void }) {
  return (
    <button className={styles.button} aria-label={translate('close')} onClick={onTap}>
      <Icon icon={AppIcons.close} size={28} color="black" />
    </button>
  )
}
