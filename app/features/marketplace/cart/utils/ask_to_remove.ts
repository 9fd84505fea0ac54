import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { sharedAlertDialog } from '@/app/shared/presentation/widgets/dialogs/shared_alert_dialog'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import question from '@/assets/icons/question-red.png'
import { CartCubit } from '../presentation/cubit/cart_cubit'

/** Asks before something leaves the cart. */
export function askToRemove(text: string, onRemove: () => void): void {
  closeKeyboard()
  void sharedAlertDialog((close) => ({
    text,
    image: question,
    contentPadding: 12,
    topPadding: 20,
    spaceBetweenImageAndContent: 20,
    okText: translate('item_details_clear_cart_no'),
    onOk: close,
    secondText: translate('item_details_clear_cart_yes'),
    onSecond: () => {
      close()
      onRemove()
    },
  }))
}

export function askToClearCart(onCleared?: () => void): void {
  askToRemove(translate('item_details_clear_cart'), () => {
    injector.get(CartCubit).clearCart()
    onCleared?.()
  })
}
