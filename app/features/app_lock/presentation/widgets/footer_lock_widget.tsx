import whatsapp from '@/assets/icons/whatsapp2.png'
import { ZuviAnalytics } from '@/app/core/analytics/zuvi_analytics'
import { translate } from '@/app/core/localization/translate'
import { utilOpenWhatsappChat } from '@/app/utils/util_open_whatsapp_chat'
import { getStringForMessageWithUserName } from '@/app/utils/util_whatsapp_messages'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './footer_lock_widget.module.css'

export function FooterLockWidget() {
  const openChat = async () => {
    await utilOpenWhatsappChat(getStringForMessageWithUserName())
    new ZuviAnalytics().logWhatsapp('lock')
  }
  return (
    <footer className={styles.footer}>
      <button className={styles.button} aria-label={translate('technical_support')} onClick={() => void openChat()}>
        <TintedImage src={whatsapp} color="white" width={32} height={32} />
      </button>
    </footer>
  )
}
