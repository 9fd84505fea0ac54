import type { CompanyProblem } from '@/app/features/wallet/utils/paid_by_company'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import {
  getStringForMessageWithUserNameAndErrorCode,
  getStringForMessageWithUserNameCorporate,
} from '@/app/utils/support/util_whatsapp_messages'
import styles from './market_checkout_error.module.css'

interface MarketCheckoutErrorProps {
  message: string
  /** How many words at its end are the link. */
  linkedWords?: number
  /** What already stands in the chat with the support. */
  chatText: string
  onRefresh: () => void
}

/** There are no costs, for a reason that the support can help with. */
export function MarketCheckoutError({ message, linkedWords = 1, chatText, onRefresh }: MarketCheckoutErrorProps) {
  const words = message.split(' ')
  const sentence = (
    <button className={styles.support} onClick={() => void utilOpenWhatsappChat(chatText)}>
      {words.slice(0, -linkedWords).join(' ')} <u>{words.slice(-linkedWords).join(' ')}</u>
    </button>
  )
  return <FailurePanel message={sentence} onRetry={onRefresh} />
}

interface KnownReasonProps {
  onRefresh: () => void
}

export const CustomerIsBarred = ({ onRefresh }: KnownReasonProps) => (
  <MarketCheckoutError
    message={utilGetSettingsMessage('customer_is_blocked_text')}
    linkedWords={2}
    chatText=""
    onRefresh={onRefresh}
  />
)

export function CompanyDoesNotPay({ problem, onRefresh }: KnownReasonProps & { problem: CompanyProblem }) {
  const errorCode = utilGetSettingsMessage(`whatsap_${problem}`)
  const chatText = errorCode
    ? getStringForMessageWithUserNameAndErrorCode(errorCode)
    : getStringForMessageWithUserNameCorporate()
  return <MarketCheckoutError message={utilGetSettingsMessage(problem)} chatText={chatText} onRefresh={onRefresh} />
}
