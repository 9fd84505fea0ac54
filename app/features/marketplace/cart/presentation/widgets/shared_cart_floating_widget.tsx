import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { handleMembershipValidationsOnNavigation } from '@/app/features/marketplace/memberships/utils/membership_gate'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { SharedOptimizedImage } from '@/app/shared/presentation/widgets/images/shared_optimized_image'
import { shortMoney } from '@/app/utils/text/money'
import warning from '@/assets/icons/warning-small.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { askToClearCart } from '../../utils/ask_to_remove'
import { CartCubit } from '../cubit/cart_cubit'
import { useIsCartBarShown } from '../cubit/use_is_cart_bar_shown'
import styles from './shared_cart_floating_widget.module.css'

interface SharedCartFloatingWidgetProps {
  /** Its distance from the lower edge, a length of CSS. */
  bottom?: string
  /** Its distance from both sides, in px. */
  side?: number
}

/** The way to the cart, floating over the pages of the marketplace while there is something in it. */
export function SharedCartFloatingWidget({
  bottom = 'max(30px, var(--inset-bottom) + 10px)',
  side = 30,
}: SharedCartFloatingWidgetProps) {
  const page = usePage()
  const { merchant, price, color, cartItems, isBelowMinimum } = useCubitState(CartCubit)
  if (!useIsCartBarShown()) return null

  const open = () => {
    if (!merchant) return
    const analytics = new ZuviAnalytics()
    analytics.logZuviCartStart()
    handleMembershipValidationsOnNavigation(() => {
      analytics.logZuviCartStart()
      void page.push('/cart_details')
    }, merchant)
  }
  const icon = merchant?.media?.icon?.url
  const count = cartItems.length > 99 ? '99+' : cartItems.length
  return (
    <div className={`filled ${styles.bar}`} style={{ bottom, right: side, left: side, backgroundColor: color }}>
      <button className={styles.open} onClick={open}>
        <span className={styles.picture} style={{ backgroundColor: color }}>
          {icon && <SharedOptimizedImage url={icon} width={40} height={40} />}
        </span>
        <span className="grow">
          {merchant && <span className={`one ${styles.merchant}`}>{merchant.name}</span>}
          <span className={styles.summary}>
            <strong className="one">
              {translate('item_details_cart')} ({count})
            </strong>
            <strong className={styles.price}>- {shortMoney(price)}</strong>
            {isBelowMinimum && <img src={warning} width={20} alt={translate('cart_details_minimum_amount')} />}
          </span>
        </span>
        <span className={styles.cart}>
          <Icon icon={AppIcons.cart} size={24} />
        </span>
      </button>
      <button
        className={`touch ${styles.clear}`}
        aria-label={translate('item_details_clear_cart_button')}
        onClick={() => askToClearCart()}
      >
        <Icon icon={AppIcons.trash} size={24} />
      </button>
    </div>
  )
}
