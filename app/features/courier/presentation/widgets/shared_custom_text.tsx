import type { SharedTextModel } from '@/app/shared/domain/models/shared_text_model'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './shared_custom_text.module.css'
import { SharedTextSpan } from './shared_text_span'

interface SharedCustomTextProps {
  title: string
  fragments: readonly SharedTextModel[]
}

/** Explains what instructions at a point are for. */
export function SharedCustomText({ title, fragments }: SharedCustomTextProps) {
  return (
    <div className={styles.row}>
      <Icon icon={AppIcons.instructions} size={27} className={styles.mirrored} />
      <div className="grow">
        <h2 className={`two ${styles.title}`}>{title}</h2>
        <SharedTextSpan fragments={fragments} />
      </div>
    </div>
  )
}
