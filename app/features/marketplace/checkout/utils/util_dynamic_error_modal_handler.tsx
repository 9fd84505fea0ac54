import { injector } from '@/app/core/DI/service_locator'
import { ButtonModel, EnumModalType, ErrorCodesModel, ModalButtonType } from '@/app/core/error/error_codes_model'
import type { GenericErrorCodeFailure } from '@/app/core/error/failures'
import { translate } from '@/app/core/localization/translate'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { SecondButton } from '@/app/shared/presentation/widgets/dialogs/second_button'
import { utiListReplaces } from '@/app/utils/calls/util_settings_messages'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { wait } from '@/app/utils/time/wait'
import exclamationAdd from '@/assets/images/exclamation_add.png'
import exclamationError from '@/assets/images/exclamation_error.png'
import { SharedModal } from '../presentation/widgets/shared_modal'
import { executeModalButton, type ModalContext } from './execute_modal_button'
import { isAbout, parserKey } from './parser_key'

/** Stands in for a dialog that the configuration has left incomplete. */
const genericModal = new ErrorCodesModel({
  title: translate('error_msg_incomplete_title'),
  content: translate('error_msg_incomplete_body'),
  buttons: [new ButtonModel({ text: translate('error_msg_incomplete_button'), type: ModalButtonType.close })],
  modalType: EnumModalType.modalA,
})

/** Shows the dialog with which the configuration explains a refusal. */
export async function utilDynamicErrorModalHandler(
  context: ModalContext,
  { errorCodesModel: configured }: GenericErrorCodeFailure,
): Promise<void> {
  const { title, content, buttons = [] } = configured
  const isComplete = title && content && buttons.every(({ text }) => text)
  const modal = isComplete ? configured : genericModal
  const [image, color] =
    modal.modalType === EnumModalType.modalA ? [exclamationError, 'var(--error)'] : [exclamationAdd, 'var(--notice)']
  await wait(500)
  void utilShowAlertDialog(
    (close) => (
      <SharedModal
        title={modal.title!}
        body={bodyReplacement(modal)}
        image={image}
        buttons={(modal.buttons ?? []).map(({ text = '', type }, index, { length }) => {
          const onTap = () => {
            close()
            executeModalButton(type, context)
          }
          return length > 1 && index === length - 1 ? (
            <SecondButton key={index} text={text} color={color} onTap={onTap} />
          ) : (
            <SharedAcceptBtn key={index} text={text} color={color} fontSize={19} onTap={onTap} />
          )
        })}
      />
    ),
    { isDismissible: true },
  )
}

/** Fills in what the refusal says of this order. */
function bodyReplacement(modal: ErrorCodesModel): string {
  const replaces = [{ keyReplace: '{orderId}', replace: parserKey(modal, 'orderId') }]
  if (isAbout(modal, 'debt')) replaces.push({ keyReplace: '{amount}', replace: parserKey(modal, 'user_debt') })
  if (isAbout(modal, 'minorder')) {
    replaces.push(
      { keyReplace: '{minAmount}', replace: parserKey(modal, 'minimum_order_amount') },
      { keyReplace: '{totalAmount}', replace: injector.get(CartCubit).price.toFixed(2) },
    )
  }
  return utiListReplaces(replaces, modal.content ?? '')
}
