import type { ReactNode } from 'react'
import { MessageCard } from '@/app/shared/presentation/widgets/dialogs/message_card'
import { SharedHtml } from '@/app/shared/presentation/widgets/text/shared_html'

interface SharedModalProps {
  title: string
  /** HTML of the backend. */
  body: string
  image: string
  buttons: readonly ReactNode[]
}

/** The message card of texts and buttons that the backend chooses. */
export function SharedModal({ title, body, image, buttons }: SharedModalProps) {
  return (
    <MessageCard
      title={title}
      picture={<img src={image} width={100} height={100} alt="" />}
      body={<SharedHtml html={body} />}
    >
      {buttons.map((button, index) => (
        // The buttons of a card never change.
        <div key={index} style={{ marginBottom: 14 }}>
          {button}
        </div>
      ))}
    </MessageCard>
  )
}
