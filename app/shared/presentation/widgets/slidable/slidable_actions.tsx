import { translate } from '@/app/core/localization/translate'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { useSlidable } from './slidable'
import styles from './slidable.module.css'

interface ActionProps<Outcome> {
  /** What the row shows. */
  of: string
  onTap: () => Outcome
}

/** Leaves the row open. */
export function EditAction({ of, onTap }: ActionProps<void>) {
  return (
    <button
      className={styles.action}
      style={{ backgroundColor: 'var(--notice)' }}
      aria-label={`${translate('edit')} ${of}`}
      onClick={onTap}
    >
      <Icon icon={AppIcons.pencilLine} />
    </button>
  )
}

/** Closes the row when the action is through. */
export function DeleteAction({ of, onTap }: ActionProps<Promise<void>>) {
  const { setOpen } = useSlidable()
  return (
    <button
      className={styles.action}
      style={{ backgroundColor: 'var(--error)' }}
      aria-label={`${translate('remove')} ${of}`}
      onClick={() => void onTap().then(() => setOpen(false))}
    >
      <Icon icon={AppIcons.trash} />
    </button>
  )
}
