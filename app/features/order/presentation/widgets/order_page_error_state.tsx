import exclamation from '@/assets/images/exclamation-grey.png'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { HomeRefreshButton } from '@/app/shared/presentation/widgets/buttons/home_refresh_button'
import { OrderCubit } from '../cubit/order_cubit'
import styles from './order_page_error_state.module.css'

/** Tells that the order has not loaded, and tries again. */
export function OrderPageErrorState() {
  const cubit = useCubit(OrderCubit)
  return (
    <div className={styles.error}>
      <img src={exclamation} width={60} height={60} alt="" />
      <p>{translate('order_page_error_message')}</p>
      <HomeRefreshButton loading={false} color="var(--brand-deep)" onTap={() => void cubit.getOrder()} />
    </div>
  )
}
