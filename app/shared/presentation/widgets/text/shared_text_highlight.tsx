import type { CSSProperties } from 'react'
import { highlightPieces } from './highlight_pieces'
import styles from './shared_text_highlight.module.css'

interface SharedTextHighlightProps {
  text: string
  /** The words to mark wherever they occur. */
  highlights: readonly string[]
  style?: CSSProperties
  highlightStyle?: CSSProperties
  textAlign?: 'center' | 'left'
  /** Beyond so many lines the text ends in an ellipsis. */
  maxLines?: number
}

/** A text with some of its words marked. */
export function SharedTextHighlight({
  text,
  highlights,
  style,
  highlightStyle = { fontWeight: 700 },
  textAlign = 'left',
  maxLines,
}: SharedTextHighlightProps) {
  return (
    <span className={maxLines ? styles.cut : styles.whole} style={{ ...style, textAlign, WebkitLineClamp: maxLines }}>
      {highlightPieces(text, highlights).map((piece, index) => (
        <span key={index} style={piece.isBold ? highlightStyle : undefined}>
          {piece.text}
        </span>
      ))}
    </span>
  )
}
