import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'

// How chats with the support begin, so that customers only have to send them. Home comes with the plain ones.

/** Who has a name is introduced by it. */
export function introduce(nameless: string, named: (name: string) => string): string {
  const { userName } = preferences
  return userName === 'anonymousUser' ? nameless : named(userName)
}

interface OrderInQuestion {
  orderId?: string
  /** The chat is with the courier of that order. */
  fromOrder?: boolean
}

export function getStringForMessageWithUserName({ orderId, fromOrder = false }: OrderInQuestion = {}): string {
  if (orderId === undefined)
    return introduce(translate('chat_support'), (name) => translate('chat_support_named', { name }))
  return introduce(translate('chat_order', { orderId }), (name) =>
    translate(fromOrder ? 'chat_courier_named' : 'chat_order_named', { name, orderId }),
  )
}
