import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { SelectedMerchantCubit } from '@/app/features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { utilCartDetailsHasDisabledItemsModal } from '../../utils/util_cart_details_has_disabled_items_modal'
import { CartCubit } from '../cubit/cart_cubit'
import { useCart } from '../cubit/use_cart'
import styles from './cart_details_add_more.module.css'

/** Leads back to what else the merchant sells. */
export function CartDetailsAddMore() {
  const cart = useCubit(CartCubit)
  const { merchant, color } = useCart()
  const selectedMerchant = useCubit(SelectedMerchantCubit)
  const navigateToMerchant = () => {
    ZuviRouter.popUntil('/home')
    if (!merchant) return
    void selectedMerchant.getMerchantAndSetColor(color, merchant)
    void ZuviRouter.router.push('/merchant_details')
  }
  const addMore = () => {
    if (!cart.cartHasDisableItems) return navigateToMerchant()
    utilCartDetailsHasDisabledItemsModal(() => {
      cart.removeDisableItems()
      navigateToMerchant()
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
