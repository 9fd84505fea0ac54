import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import styles from './market_checkout_error.module.css'

interface MarketCheckoutErrorProps {
  /** Its last words make way for the link. */
  message: string
  wordsToCut?: number
  /** The last word, if not given. */
  linkText?: string
  /** What already stands in the chat with the support. */
  chatText: string
  onRefresh: () => void
}

/** There are no costs, for a reason that the support can help with. */
export function MarketCheckoutError({
  message,
  wordsToCut = 1,
  linkText,
  chatText,
  onRefresh,
}: MarketCheckoutErrorProps) {
  const words = message.split(' ')
  const sentence = (
    <button className={styles.support} onClick={() => void utilOpenWhatsappChat(chatText)}>
      {words.slice(0, -wordsToCut).join(' ')} <u>{linkText ?? words.at(-1)}</u>
    </button>
  )
  return <FailurePanel message={sentence} onRetry={onRefresh} />
}
