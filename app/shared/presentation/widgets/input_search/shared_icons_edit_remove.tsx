import { translate } from '@/app/core/localization/translate'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './shared_icons_edit_remove.module.css'

export interface SharedIconsEditRemoveProps {
  /** What they edit or remove. */
  name: string
  onEdit: () => void
  onRemove: () => void
  editColor: string
  removeColor: string
}

export function SharedIconsEditRemove({ name, onEdit, onRemove, editColor, removeColor }: SharedIconsEditRemoveProps) {
  return (
    <span className={styles.icons}>
      <button aria-label={`${translate('edit')} ${name}`} style={{ width: 35, color: editColor }} onClick={onEdit}>
        <Icon icon={AppIcons.pencil} size={20} />
      </button>
      <button
        aria-label={`${translate('remove')} ${name}`}
        style={{ width: 30, color: removeColor }}
        onClick={onRemove}
      >
        <Icon icon={AppIcons.trashSimple} size={20} />
      </button>
    </span>
  )
}
