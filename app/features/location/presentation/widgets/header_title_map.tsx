import { translate } from '@/app/core/localization/translate'
import styles from './header_title_map.module.css'

/** The title of a map on which a place is picked, and how that is done. */
export function HeaderTitleMap({ text }: { text: string }) {
  return (
    <header className={styles.title}>
      <h2 className="one">{text}</h2>
      <p>{translate('route_zoom_map')}</p>
    </header>
  )
}
