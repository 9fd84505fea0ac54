import { useState } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { useListenerLockAppMarket } from '@/app/features/app_lock/utils/app_lock_listeners'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { SettingsCubit } from '@/app/features/global_settings/presentation/cubit/settings_cubit'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { utilCartDetailsHasDisabledItemsModal } from '../../utils/util_cart_details_has_disabled_items_modal'
import { CartCubit } from '../cubit/cart_cubit'

/** Brings everything that checkout relies on up to date. */
export function CartDetailsPayOrderButton() {
  const page = usePage()
  const cart = useCubit(CartCubit)
  const location = useCubit(LocationManagerCubit)
  const globalSettings = useCubit(GlobalSettingsCubit)
  const settings = useCubit(SettingsCubit)
  const userProfile = useCubit(UserProfileCubit)
  const state = useCubitState(CartCubit)
  const { merchant, color } = state
  const isMarketLocked = useListenerLockAppMarket()
  const [isBusy, setIsBusy] = useState(false)

  const continueToCheckout = async ({ hasToRemove = false } = {}) => {
    if (!merchant || isBusy) return
    setIsBusy(true)
    location.updateLocationChekout()
    await Promise.all([
      globalSettings.getPaymentMethodsYappySettings(),
      settings.getPaymentMethodsSettings(),
      userProfile.userCheckCorporate(),
      cart.getMerchantAndSetColorCart(color, merchant),
    ])
    setIsBusy(false)
    // Who has gone back or opened something in the meantime does not want to pay.
    if (!page.isHere) return
    closeKeyboard()
    if (hasToRemove) cart.removeDisableItems()
    new ZuviAnalytics().logCartConfirm()
    void page.push('/market_checkout')
  }
  const askOrContinue = () => {
    if (!state.cartHasDisableItems) return void continueToCheckout()
    utilCartDetailsHasDisabledItemsModal(() => void continueToCheckout({ hasToRemove: true }))
  }
  const canBeOrdered = state.cartHasAvailableItems && !state.cartHasDisabledAttachemtsOrOptions && !state.isBelowMinimum
  return (
    <div style={{ padding: '0 20px' }}>
      <SharedAcceptBtn
        text={translate('continue_button')}
        disabledColor="color-mix(in srgb, var(--biz) 50%, transparent)"
        height={56}
        fontSize={19}
        fontWeight={800}
        isEnabled={canBeOrdered && !isMarketLocked}
        isLoading={isBusy}
        onTap={askOrContinue}
      />
    </div>
  )
}
