import { useState } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { SelectedMerchantCubit } from '@/app/features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import { LocalNotificationsCubit } from '@/app/features/marketplace/shared/presentation/cubit/local_notifications_cubit'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { wait } from '@/app/utils/time/wait'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { CartCubit } from '../cubit/cart_cubit'
import styles from './cart_unavailable.module.css'

/** Removes all lines at once that can no longer be had. */
export function CartDeleteAllDisableItems() {
  const { close } = usePage()
  const cart = useCubit(CartCubit)
  const notifications = useCubit(LocalNotificationsCubit)
  const selectedMerchant = useCubit(SelectedMerchantCubit)
  const [isBusy, setIsBusy] = useState(false)

  const removeAll = async () => {
    setIsBusy(true)
    await wait(500)
    setIsBusy(false)
    const { merchant, color, cartHasAvailableItems, cartHasDisabledAttachemtsOrOptions, cartHasDisableItems } =
      cart.state
    // Whoever has gone back has taken the marks along.
    if (!cartHasDisableItems) return
    cart.removeDisableItems()
    if (cartHasDisabledAttachemtsOrOptions) {
      const key = 'cart_items_deleted_with_attachments_error_success_toast_title'
      return notifications.showNotification({ message: utilGetSettingsMessage(key) })
    }
    if (!cartHasAvailableItems) {
      if (merchant) void selectedMerchant.getMerchantAndSetColor(color, merchant, { getMerchantItems: true })
      close()
    }
    notifications.showNotification({
      message: utilGetSettingsMessage('cart_items_deleted_success_toast_title'),
      body: utilGetSettingsMessage('cart_items_deleted_success_toast_body'),
    })
  }
  return (
    <div className={`card ${styles.all}`}>
      <span className="grow">{translate('cart_unavailable_items_message')}</span>
      {isBusy ? (
        <Spinner />
      ) : (
        <button onClick={() => void removeAll()}>
          <Icon icon={AppIcons.trash} size={18} />
          <u>{translate('cart_delete_all_button')}</u>
        </button>
      )}
    </div>
  )
}
