/*
 * Draws the button that adds photos of a parcel. While the caller reports that photos are being
 * read, a spinner takes the camera's place and the button is disabled, so onPressed cannot run
 * again until isLoading is false.
 */
import { translate } from '@/app/core/localization/translate'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './shared_upload_btn.module.css'

interface SharedUploadBtnProps {
  onPressed: () => void
  /** The photos are being made ready. */
  isLoading?: boolean
}

export function SharedUploadBtn({ onPressed, isLoading = false }: SharedUploadBtnProps) {
  return (
    <button className={styles.upload} disabled={isLoading} aria-busy={isLoading} onClick={onPressed}>
      {isLoading ? <Spinner size={20} color="var(--brand)" /> : <Icon icon={AppIcons.camera} size={20} />}
      {translate('add_photos')}
    </button>
  )
}
