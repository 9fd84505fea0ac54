import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './shared_back_button.module.css'

/** Goes back a page, unless told what to do. */
export function SharedBackButton({ onBack }: { onBack?: () => void }) {
  const { close } = usePage()
  return (
    <button className={styles.back} aria-label={translate('back')} onClick={() => (onBack ?? close)()}>
      <Icon icon={AppIcons.arrowLeft} size={18} />
    </button>
  )
}
