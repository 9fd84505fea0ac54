import type { CSSProperties } from 'react'
import type { SharedTextModel } from '@/app/shared/domain/models/shared_text_model'
import styles from './shared_text_span.module.css'

interface SharedTextSpanProps {
  fragments: readonly SharedTextModel[]
  normalStyle?: CSSProperties
  boldStyle?: CSSProperties
}

/** A text of normal and bold pieces. */
export function SharedTextSpan({ fragments, normalStyle, boldStyle }: SharedTextSpanProps) {
  return (
    <span className={styles.text}>
      {fragments.map(({ text, isBold }, index) => {
        const Piece = isBold ? 'strong' : 'span'
        return (
          <Piece key={index} style={isBold ? boldStyle : normalStyle}>
            {text}
          </Piece>
        )
      })}
    </span>
  )
}
