import { translate } from '@/app/core/localization/translate'
import { openSupportChat } from '@/app/utils/support/open_support_chat'
import whatsapp from '@/assets/icons/whatsapp2.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './login_support_widget.module.css'

export function LoginSupportWidget() {
  return (
    <button className={styles.support} onClick={() => void openSupportChat('login')}>
      <span className={styles.badge}>
        <TintedImage src={whatsapp} color="white" width={16} height={16} />
      </span>
      {translate('technical_support')}
    </button>
  )
}
