import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { SharedSearchAvatarText } from './shared_search_avatar_text'
import styles from './shared_text_avatar_icon_more.module.css'

interface SharedTextAvatarIconMoreProps {
  letter: string
  color: string
  showMoreIcon?: boolean
}

/** The letter of a point, above the dots that lead to the next one. */
export function SharedTextAvatarIconMore({ letter, color, showMoreIcon }: SharedTextAvatarIconMoreProps) {
  return (
    <span className={styles.column}>
      <SharedSearchAvatarText color={color}>
        <span className={styles.letter} style={{ color }}>
          {letter}
        </span>
      </SharedSearchAvatarText>
      {showMoreIcon && <Icon icon={AppIcons.dotsVertical} size={18} color="var(--ink)" />}
    </span>
  )
}
