import type { SharedTextModel } from '@/app/shared/domain/models/shared_text_model'
import styles from './shared_text_span.module.css'

/** A text of normal and bold pieces. */
export function SharedTextSpan({ fragments }: { fragments: readonly SharedTextModel[] }) {
  return (
    <p className={styles.text}>
      {fragments.map(({ text, isBold }, index) => {
        const Piece = isBold ? 'strong' : 'span'
        return <Piece key={index}>{text}</Piece>
      })}
    </p>
  )
}
