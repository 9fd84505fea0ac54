import whatsapp from '@/assets/icons/whatsapp2.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import { EnumLoginType } from '../../enums/enum_login_type'
import styles from './login_send_button.module.css'

interface LoginSendButtonProps {
  type: EnumLoginType
  text: string
  /** Whether it is the chosen one; without it the button only acts. */
  isSelected?: boolean
  onTap: () => void
}

const signs = {
  [EnumLoginType.whatsapp]: <TintedImage src={whatsapp} color="white" width={17} height={17} />,
  [EnumLoginType.phone]: <Icon icon={AppIcons.message} size={20} />,
  [EnumLoginType.call]: <Icon icon={AppIcons.phone} size={20} />,
}

/** One of the ways in which a code can come. */
export function LoginSendButton({ type, text, isSelected, onTap }: LoginSendButtonProps) {
  const isChoice = isSelected !== undefined
  return (
    <button className={styles.button} role={isChoice ? 'radio' : undefined} aria-checked={isSelected} onClick={onTap}>
      <span className={styles.badge}>{signs[type]}</span>
      <span className="grow">{text}</span>
      {isChoice && <span className={styles.mark}>{isSelected && <Icon icon={AppIcons.check} size={15} />}</span>}
    </button>
  )
}
