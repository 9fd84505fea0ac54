import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { DeeplinksCubit } from '@/app/features/deeplinks/presentation/cubit/deeplinks_cubit'
import { DeeplinksStateLoaded } from '@/app/features/deeplinks/presentation/cubit/deeplinks_state'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { LocalNotificationsCubit } from '@/app/features/marketplace/shared/presentation/cubit/local_notifications_cubit'
import { hideSnackBar } from '@/app/shared/presentation/widgets/notices/shared_snack_bar'
import { utilItemDetailsSnackbar } from '@/app/shared/presentation/widgets/notices/util_item_details_snackbar'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { sayAloud } from '@/app/utils/phone/say_aloud'
import { money } from '@/app/utils/text/money'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import type { MerchantItemModel } from '../../data/models/merchant_item_model'
import { ItemDetailsAttachmentsCubit } from '../cubit/item_details_attachments_cubit'
import styles from './item_details_add_to_cart_button.module.css'
import { SharedCartDialogOkLoading } from './shared_cart_dialog_ok_loading'

interface ItemDetailsAddToCartButtonProps {
  /** That of the line that is being edited. */
  uid: string | undefined
  item: MerchantItemModel
  merchant: MerchantModel
  color: string
  isDisabled: boolean
  fromSearch: boolean
}

/** Says what the line costs and puts it into the cart. */
export function ItemDetailsAddToCartButton({
  uid,
  item,
  merchant,
  color,
  isDisabled,
  fromSearch,
}: ItemDetailsAddToCartButtonProps) {
  const cart = useCubit(CartCubit)
  const line = useCubit(ItemDetailsAttachmentsCubit)
  // A link has looked closer than the lists whether its merchant delivers to the customer.
  const isAvailable = useCubitState(DeeplinksCubit, (link) =>
    link instanceof DeeplinksStateLoaded && link.merchant.id === merchant.id
      ? link.availableAtLocation
      : merchant.isAvailable !== false,
  )
  const price = useCubitState(ItemDetailsAttachmentsCubit, ({ finalPrice }) => finalPrice)
  useOutcome(uid, fromSearch)

  const submit = () => {
    if (cart.cartItems.length === 0) cart.setMerchant(merchant)
    cart.setCartColor(color)
    line.submit(uid)
  }
  const add = async () => {
    closeKeyboard()
    await cart.restored
    const isOthers = cart.cartItems.length > 0 && cart.merchant !== undefined && cart.merchant.id !== merchant.id
    if (!isOthers) return submit()
    // What is incomplete is refused, and the other merchant's cart stays as it is.
    if (line.state.attachmentsWithError.length > 0) return line.submit(uid)
    const replace = () => {
      cart.forceSetMerchantAndCleanCartItems(merchant)
      submit()
    }
    await utilShowAlertDialog((close) => (
      <SharedCartDialogOkLoading merchantName={cart.merchant?.name ?? ''} close={close} onReplace={replace} />
    ))
  }
  return (
    <button
      className={`pill ${styles.button}`}
      disabled={isDisabled || !item.isCatalogInSchedule || !isAvailable}
      onClick={() => void add()}
    >
      {translate('item_details_add_to_cart_button')} {money(price)}
    </button>
  )
}

/** Says why a tap was in vain. Once the line is in the cart, it leads back to where customers choose the next. */
function useOutcome(uid: string | undefined, fromSearch: boolean): void {
  const page = usePage()
  const notifications = useCubit(LocalNotificationsCubit)
  const leave = () => {
    if (uid !== undefined) {
      page.popUntil('/cart_details')
      const message = utilGetSettingsMessage('item_edited_successfully')
      notifications.showNotification({ message, backgroundColor: 'rgb(78 75 102 / 95%)' })
      return
    }
    // Others see the cart at the lower edge.
    sayAloud(translate('item_added'))
    if (fromSearch) page.replace('/merchant_details')
    else page.popUntil('/merchant_details')
  }
  useCubitListener(ItemDetailsAttachmentsCubit, ({ outcome }) => {
    hideSnackBar()
    if (outcome === 'isSubmitted') leave()
    else if (outcome === 'requiredOptionsMissing')
      utilItemDetailsSnackbar('var(--error-glow)', translate('item_details_select_required_options'))
    else if (outcome === 'optionsLimitReached')
      utilItemDetailsSnackbar('var(--notice)', translate('item_details_completed_options_limit'))
  })
}
