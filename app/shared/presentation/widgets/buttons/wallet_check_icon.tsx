import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './wallet_check_icon.module.css'

/** Tells which payment method is chosen. */
export function WalletCheckIcon({ color, isSelected }: { color: string; isSelected: boolean }) {
  return (
    <span className={styles.mark} style={{ backgroundColor: isSelected ? color : undefined }}>
      {isSelected && <Icon icon={AppIcons.check} size={15} color="white" />}
    </span>
  )
}
