import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { AppLockedCubit } from '@/app/features/app_lock/presentation/cubit/app_locked_cubit'
import { areCouriersLocked } from '@/app/features/app_lock/presentation/cubit/app_locked_state'
import { useListenerLockAppMarket } from '@/app/features/app_lock/utils/app_lock_listeners'
import { openErrand } from '@/app/features/courier/open_errand'
import { useIsCartBarShown } from '@/app/features/marketplace/cart/presentation/cubit/use_is_cart_bar_shown'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import warning from '@/assets/icons/warning-lock.png'
import { LoQueQuierasCubit } from '../../cubit/lo_que_quieras_cubit'
import { AppAnimatedScrollingButtonEdited } from './app_animated_scrolling_button_edited'
import styles from './home_lo_que_quieras_button.module.css'

/** Sends a courier for whatever the customer wants. */
export function HomeLoqueQuierasButton() {
  const isExpanded = useCubitState(LoQueQuierasCubit, ({ expanded }) => expanded)
  const isLocked = useCubitState(AppLockedCubit, areCouriersLocked)
  const isMarketLocked = useListenerLockAppMarket()
  const isCartShown = useIsCartBarShown()
  const begin = () => {
    if (!isLocked) new ZuviAnalytics().logCourier()
    void openErrand()
  }
  return (
    <div className={styles.place} data-above={isMarketLocked ? 'lock' : isCartShown && 'cart'}>
      <AppAnimatedScrollingButtonEdited isExpanded={isExpanded} onTap={begin}>
        {isLocked && <img className={styles.lock} src={warning} alt="" height={isExpanded ? 42 : 35} />}
      </AppAnimatedScrollingButtonEdited>
    </div>
  )
}
