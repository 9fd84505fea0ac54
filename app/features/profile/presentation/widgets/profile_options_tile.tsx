import { Slidable, useSlidable } from '@/app/shared/presentation/widgets/slidable/slidable'
import { DeleteAction, EditAction } from '@/app/shared/presentation/widgets/slidable/slidable_actions'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon, type IconGlyph } from '@/zuvi_ds/icons/icon'
import styles from './profile_options_tile.module.css'

interface FavoriteSlideProps {
  icon: IconGlyph
  title: string
  subtitle: string
}

interface ProfileOptionsTileProps extends FavoriteSlideProps {
  onEdit: () => void
  onDelete: () => Promise<void>
}

/** A row that can be edited and deleted behind its face. */
export function ProfileOptionsTile({ onEdit, onDelete, ...face }: ProfileOptionsTileProps) {
  const actions = (
    <>
      <EditAction of={face.title} onTap={onEdit} />
      <DeleteAction of={face.title} onTap={onDelete} />
    </>
  )
  return (
    <Slidable actions={actions}>
      <FavoriteSlide {...face} />
    </Slidable>
  )
}

function FavoriteSlide({ icon, title, subtitle }: FavoriteSlideProps) {
  const { isOpen, setOpen } = useSlidable()
  return (
    <button className={styles.face} aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
      <Icon icon={icon} size={35} color="#6a9eb8" />
      <span className="grow">
        <b className="one">{title}</b>
        <small className="one">{subtitle}</small>
      </span>
      <Icon icon={AppIcons.arrowLeft} size={16} color="var(--ink-faint)" className={styles.arrow} />
    </button>
  )
}
