import { Icon, type IconGlyph } from '@/zuvi_ds/icons/icon'
import styles from './location_rows.module.css'

interface SharedSelectMapProps {
  label: string
  icon: IconGlyph
  onTap: () => void
}

/** Another way to choose a place than to search it. */
export function SharedSelectMap({ label, icon, onTap }: SharedSelectMapProps) {
  return (
    <button className={styles.row} onClick={onTap}>
      <span className={styles.sign}>
        <Icon icon={icon} size={20} color="var(--ink-soft)" />
      </span>
      <span className={`one ${styles.label}`}>{label}</span>
    </button>
  )
}
