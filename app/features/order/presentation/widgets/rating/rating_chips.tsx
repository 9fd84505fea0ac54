import type { CSSProperties } from 'react'
import styles from './rating_chips.module.css'

interface RatingChipsProps {
  texts: readonly string[]
  selected: readonly string[]
  color: string
  onTap: (text: string) => void
}

/** Short answers to choose from. */
export function RatingChips({ texts, selected, color, onTap }: RatingChipsProps) {
  return (
    <div className={styles.chips} style={{ '--chosen': color } as CSSProperties}>
      {texts.map((text) => (
        <button key={text} aria-pressed={selected.includes(text)} onClick={() => onTap(text)}>
          {text}
        </button>
      ))}
    </div>
  )
}
