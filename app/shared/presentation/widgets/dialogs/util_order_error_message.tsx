import { translate } from '@/app/core/localization/translate'
import exclamationError from '@/assets/images/exclamation_error.png'
import { showMessageCard } from './show_message_card'

interface OrderErrorMessage {
  title?: string
  body?: string
  btnName?: string
  /** Gives up what has failed. Without it there is nothing to choose. */
  onGiveUp?: () => void
}

/** Says that something has failed. */
export function utilOrderErrorMessage({
  title = translate('something_went_wrong'),
  body = translate('payorder_error_general'),
  btnName = translate('ok'),
  onGiveUp,
}: OrderErrorMessage = {}): void {
  void showMessageCard({
    image: exclamationError,
    color: 'var(--error)',
    title,
    body,
    btnName,
    secondBtnName: onGiveUp && translate('route_delete_point_cancel'),
    onPressedSecondBtn: onGiveUp,
  })
}
