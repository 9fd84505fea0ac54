import { useId, useRef, useState, type ReactNode } from 'react'
import { AppIcons } from '../../icons/app_icons'
import { Icon } from '../../icons/icon'
import styles from './app_expansion_tile.module.css'

interface AppExpansionTileProps {
  title: string
  leading: ReactNode
  /** Stands after the title. */
  trailing?: ReactNode
  children: ReactNode
  /** To fold the tile back to this state later, give it another `key`. */
  initiallyExpanded?: boolean
  hideArrow?: boolean
  padding?: string
}

/** A section of a page that folds. */
export function AppExpansionTile({
  title,
  leading,
  trailing,
  children,
  initiallyExpanded = false,
  hideArrow = false,
  padding = '20px 24px 0',
}: AppExpansionTileProps) {
  const [isExpanded, setIsExpanded] = useState(initiallyExpanded)
  const tile = useRef<HTMLElement>(null)
  const contentId = useId()

  const toggle = () => {
    setIsExpanded(!isExpanded)
    // Once the content has opened, it is brought into sight.
    if (!isExpanded) setTimeout(() => tile.current?.scrollIntoView({ behavior: 'smooth', block: 'nearest' }), 200)
  }
  return (
    <div style={{ padding }}>
      <section ref={tile} className={styles.tile}>
        <header className={styles.header}>
          <span className={styles.leading}>{leading}</span>
          <h2 className="grow">
            <button aria-expanded={isExpanded} aria-controls={contentId} onClick={toggle}>
              {title}
            </button>
          </h2>
          <span className={styles.trailing}>{trailing}</span>
          {!hideArrow && <Icon icon={AppIcons.arrowDown} size={18} className={styles.arrow} />}
        </header>
        <div id={contentId} className={styles.content} inert={!isExpanded}>
          <div>{children}</div>
        </div>
      </section>
    </div>
  )
}
