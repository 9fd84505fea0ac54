import { SharedBackButton } from './shared_back_button'
import { SharedIconsEditRemove, type SharedIconsEditRemoveProps } from './shared_icons_edit_remove'
import styles from './shared_search_input_address.module.css'
import { SharedTextAvatarIconMore } from './shared_text_avatar_icon_more'
import { SharedTextField, type SharedTextFieldProps } from './shared_text_field'

export interface SharedSearchInputAddressProps
  extends SharedTextFieldProps, Partial<Omit<SharedIconsEditRemoveProps, 'name'>> {
  showBackButton?: boolean
  onBack?: () => void
  showAvatar?: boolean
  /** Names the point on the route: "A" is where it begins. */
  letter?: string
  avatarColor?: string
  /** Whether dots lead on to the next point. */
  showMoreIcon?: boolean
  showEditRemove?: boolean
}

/** The row in which an address is shown or searched. */
export function SharedSearchInputAddress({
  showBackButton,
  onBack,
  showAvatar,
  letter = '',
  avatarColor = 'var(--ink)',
  showMoreIcon,
  showEditRemove,
  onEdit = () => {},
  onRemove = () => {},
  editColor = 'var(--ink-faint)',
  removeColor = 'var(--error)',
  ...field
}: SharedSearchInputAddressProps) {
  return (
    <div className={styles.row}>
      {showBackButton ? <SharedBackButton onBack={onBack} /> : <span className={styles.gap} />}
      {showAvatar && <SharedTextAvatarIconMore letter={letter} color={avatarColor} showMoreIcon={showMoreIcon} />}
      <span className={styles.gap} />
      <SharedTextField {...field} />
      {showEditRemove && (
        <SharedIconsEditRemove name={field.hintText} {...{ onEdit, onRemove, editColor, removeColor }} />
      )}
    </div>
  )
}
