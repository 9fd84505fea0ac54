import { use, type ReactNode } from 'react'
import { TitleIdContext } from '@/app/core/routes/title_id'
import styles from './message_card.module.css'

interface MessageCardProps {
  picture: ReactNode
  title: string
  titleFontSize?: number
  spaceAfterTitle?: number
  body: ReactNode
  /** The least that the card is high; without it as high as its content. */
  height?: number
  /** The buttons. */
  children: ReactNode
}

/** A white card at the lower edge that says what happened, then what helps. It scrolls where it does not fit. */
export function MessageCard({
  picture,
  title,
  titleFontSize = 28,
  spaceAfterTitle = 20,
  body,
  height,
  children,
}: MessageCardProps) {
  const titleId = use(TitleIdContext)
  return (
    <div className={styles.card} style={{ minHeight: height }}>
      {picture}
      <h1 id={titleId} className={styles.title} style={{ fontSize: titleFontSize, marginBottom: spaceAfterTitle }}>
        {title}
      </h1>
      <div className={styles.body}>{body}</div>
      {children}
    </div>
  )
}
