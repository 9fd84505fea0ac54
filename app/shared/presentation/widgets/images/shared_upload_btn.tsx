import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './shared_upload_btn.module.css'

export function SharedUploadBtn({ onPressed }: { onPressed: () => void }) {
  return (
    <button className={styles.upload} onClick={onPressed}>
      <Icon icon={AppIcons.camera} size={20} />
      Agregar fotos
    </button>
  )
}
