import { translate } from '@/app/core/localization/translate'
import { openSupportChat } from '@/app/utils/support/open_support_chat'
import whatsapp from '@/assets/icons/whatsapp2.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './footer_lock_widget.module.css'

export function FooterLockWidget() {
  return (
    <footer className={styles.footer}>
      <button
        className={`filled ${styles.button}`}
        aria-label={translate('technical_support')}
        onClick={() => void openSupportChat('lock')}
      >
        <TintedImage src={whatsapp} color="white" width={32} height={32} />
      </button>
    </footer>
  )
}
