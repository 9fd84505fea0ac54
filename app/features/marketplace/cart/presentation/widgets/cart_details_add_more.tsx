import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { utilPopUntilHomeAndNavigateMerchant } from '@/app/features/marketplace/checkout/utils/util_pop_until_home_and_navigate_merchant'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { utilCartDetailsHasDisabledItemsModal } from '../../utils/util_cart_details_has_disabled_items_modal'
import { CartCubit } from '../cubit/cart_cubit'
import styles from './cart_details_add_more.module.css'

/** Leads back to what else the merchant sells. */
export function CartDetailsAddMore() {
  const cart = useCubit(CartCubit)
  const { merchant, cartHasDisableItems } = useCubitState(CartCubit)
  const addMore = () => {
    if (!cartHasDisableItems) return utilPopUntilHomeAndNavigateMerchant(merchant)
    utilCartDetailsHasDisabledItemsModal(() => {
      cart.removeDisableItems()
      utilPopUntilHomeAndNavigateMerchant(merchant)
    })
  }
  return (
    <button className={`card ${styles.more}`} onClick={addMore}>
      <Icon icon={AppIcons.plusCircle} size={24} />
      <span className="grow">{translate('cart_details_add_more_to_cart')}</span>
      <Icon icon={AppIcons.arrowRight} size={16} />
    </button>
  )
}
