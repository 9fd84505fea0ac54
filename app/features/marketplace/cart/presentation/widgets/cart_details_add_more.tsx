import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { SelectedMerchantCubit } from '@/app/features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { useCart } from '../cubit/use_cart'
import styles from './cart_details_add_more.module.css'

/** Leads back to what else the merchant sells. */
export function CartDetailsAddMore() {
  const { merchant, color } = useCart()
  const selectedMerchant = useCubit(SelectedMerchantCubit)
  const navigateToMerchant = () => {
    ZuviRouter.popUntil('/home')
    if (!merchant) return
    void selectedMerchant.getMerchantAndSetColor(color, merchant)
    void ZuviRouter.router.push('/merchant_details')
  }
  return (
    <button className={`card ${styles.more}`} onClick={navigateToMerchant}>
      <Icon icon={AppIcons.plusCircle} size={24} />
      <span className="grow">{translate('cart_details_add_more_to_cart')}</span>
      <Icon icon={AppIcons.arrowRight} size={16} />
    </button>
  )
}
