/*
 * Shows message cards in two styles, a notice and an error that offers the support chat. Both lay
 * the caller's card over their defaults and pass the result to showCard, which pauses before it
 * opens the card.
 */
import { translate } from '@/app/core/localization/translate'
import type { SharedSheetCustomDialogProps } from '@/app/shared/presentation/widgets/dialogs/shared_sheet_custom_dialog'
import { showMessageCard } from '@/app/shared/presentation/widgets/dialogs/show_message_card'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import { wait } from '@/app/utils/time/wait'
import exclamationAdd from '@/assets/images/exclamation_add.png'
import exclamationError from '@/assets/images/exclamation_error.png'

async function showCard(card: SharedSheetCustomDialogProps): Promise<void> {
  await wait(500)
  // Not awaited, so the returned promise does not depend on when the customer closes the card.
  void showMessageCard(card, { isDismissible: true })
}

/** An amber card. */
export const showNotice = (card: SharedSheetCustomDialogProps) =>
  showCard({ image: exclamationAdd, btnName: translate('ok'), ...card })

interface SupportCard {
  /**
   * Leave it out to get the default: a title passed as undefined would still replace it, since the
   * spread comes last.
   */
  title?: string
  body: string
  /** Without more, the second button only closes it. */
  secondBtnName?: string
  onPressedSecondBtn?: () => void
  /** What already stands in the chat. */
  message?: string
}

/** A pink card that leads to the support. */
export const showError = ({ message = '', ...card }: SupportCard) =>
  showCard({
    title: translate('something_went_wrong'),
    image: exclamationError,
    color: 'var(--error)',
    btnName: translate('error_msg_sift_button'),
    // The message is split off from the card's own properties and used only when the button is
    // pressed.
    onPressed: () => void utilOpenWhatsappChat(message),
    secondBtnName: translate('btn_back_name'),
    ...card,
  })
