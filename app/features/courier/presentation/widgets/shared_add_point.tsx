import { translate } from '@/app/core/localization/translate'
import { SharedSearchAvatarText } from '@/app/shared/presentation/widgets/input_search/shared_search_avatar_text'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './shared_add_point.module.css'

interface SharedAddPointProps {
  enabled: boolean
  onTap: () => void
  borderColor?: string
}

/** The row that adds a point to a courier's route. */
export function SharedAddPoint({ enabled, onTap, borderColor = '#eff0f7' }: SharedAddPointProps) {
  return (
    <button className={styles.row} disabled={!enabled} onClick={onTap}>
      <SharedSearchAvatarText color={enabled ? 'black' : 'var(--ink)'}>
        <Icon icon={AppIcons.plus} size={18} />
      </SharedSearchAvatarText>
      <span className={styles.box} style={{ borderColor }}>
        {translate('add_point')}
      </span>
    </button>
  )
}
