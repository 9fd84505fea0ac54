import { SharedTextHighlight } from '../text/shared_text_highlight'
import styles from './location_rows.module.css'
import { SharedIconLocation } from './shared_icon_location'

interface SharedSearchResultProps {
  title: string
  subtitle: string
  /** The words that were searched for. */
  highlight: string
  onTap: () => void
  borderRadius?: number
  imagePath?: string
}

/** A place that was found. */
export function SharedSearchResult({
  title,
  subtitle,
  highlight,
  onTap,
  borderRadius,
  imagePath,
}: SharedSearchResultProps) {
  const text = { highlights: highlight.split(' '), highlightStyle: { fontWeight: 600 }, maxLines: 1 }
  return (
    <button className={styles.row} style={{ borderRadius }} onClick={onTap}>
      <span className={styles.sign} data-is-round>
        <SharedIconLocation imagePath={imagePath} />
      </span>
      <span className={styles.texts} data-is-alone={!subtitle}>
        <SharedTextHighlight {...text} text={title} />
        {subtitle && <SharedTextHighlight {...text} text={subtitle} />}
      </span>
    </button>
  )
}
