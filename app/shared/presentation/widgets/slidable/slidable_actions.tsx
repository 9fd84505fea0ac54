import { translate } from '@/app/core/localization/translate'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { useSlidable } from './slidable'
import styles from './slidable.module.css'

/** Leaves the row open. */
export function EditAction({ onTap }: { onTap: () => void }) {
  return (
    <button
      className={styles.action}
      style={{ backgroundColor: 'var(--notice)' }}
      aria-label={translate('edit')}
      onClick={onTap}
    >
      <Icon icon={AppIcons.pencilLine} />
    </button>
  )
}

/** Closes the row when the action is through. */
export function DeleteAction({ onTap }: { onTap: () => Promise<void> }) {
  const { setOpen } = useSlidable()
  return (
    <button
      className={styles.action}
      style={{ backgroundColor: 'var(--error)' }}
      aria-label={translate('remove')}
      onClick={() => void onTap().then(() => setOpen(false))}
    >
      <Icon icon={AppIcons.trash} />
    </button>
  )
}
