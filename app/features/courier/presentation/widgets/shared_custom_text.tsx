import { translate } from '@/app/core/localization/translate'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './shared_custom_text.module.css'
import { SharedTextSpan } from './shared_text_span'

/** Explains what instructions at a point are for. */
export function SharedCustomText() {
  return (
    <div className={styles.row}>
      <Icon icon={AppIcons.instructions} size={27} className={styles.mirrored} />
      <div className="grow">
        <h2 className={`two ${styles.title}`}>{translate('instructions')}</h2>
        <SharedTextSpan
          fragments={[
            { text: translate('open_communication1'), isBold: true },
            { text: translate('open_communication2'), isBold: false },
            { text: translate('open_communication3'), isBold: true },
          ]}
        />
      </div>
    </div>
  )
}
