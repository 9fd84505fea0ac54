import { useEffect, useState } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { useIsCovered, usePage } from '@/app/core/routes/page'
import { forgetErrandIfOrdered } from '@/app/features/courier/open_errand'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import { isOrderInACompletedState } from '@/app/features/order/enums/enum_order_status'
import { OrderPage } from '@/app/features/order/pages'
import { OrdersInProgressCubit } from '@/app/features/order/presentation/cubit/orders_in_progress_cubit'
import { useReconnected } from '@/app/utils/hooks/use_reconnected'
import { useResumed } from '@/app/utils/hooks/use_resumed'
import { orderBy } from '@/app/utils/lists/order_by'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { FeatureCubit } from '../../cubit/feature_cubit'
import { LoadingOrders, mostOrders } from './loading_orders'
import styles from './order_in_progress_list.module.css'
import { OrdersInProgress } from './orders_in_progress'

/** The customer's latest orders under way. */
export default function OrderInProgressList() {
  const page = usePage()
  const cubit = useCubit(OrdersInProgressCubit)
  const cart = useCubit(CartCubit)
  const orders = useCubitState(OrdersInProgressCubit)
  const [first] = useState(orders)
  useEffect(() => void cubit.getOrders(), [cubit])
  useResumed(() => void cubit.getOrders())
  useReconnected(() => cubit.getOrders())
  // With its shops, home loads its orders anew.
  useCubitListener(FeatureCubit, ({ status }) => void (status === 'loading' && cubit.getOrders()))

  // Whoever sees an order whose answer got lost, perhaps together with the app, isn't led to order it once more.
  const isCovered = useIsCovered()
  useEffect(() => {
    if (isCovered) return
    cart.clearIfBoughtWith(orders)
    void forgetErrandIfOrdered(orders)
  }, [cart, orders, isCovered])

  const latest = latestOf(orders)
  const hasSome = latest.length > 0
  useEffect(() => {
    if (hasSome) OrderPage.load().catch(() => {})
  }, [hasSome])

  if (!hasSome) return orders === first && <LoadingOrders />
  return (
    <section className={styles.orders} aria-label={translate('order_status_list_title')}>
      <header className={styles.title}>
        <h2 className="one">{translate('order_status_list_title')}</h2>
        <button
          className={`touch ${styles.all}`}
          aria-label={translate('order_history_title')}
          onClick={() => void page.push('/profile/order_history')}
        >
          <Icon icon={AppIcons.arrowCircleRight} size={26} />
        </button>
      </header>
      {latest.map((order) => (
        <OrdersInProgress key={order.id} order={order} />
      ))}
    </section>
  )
}

function latestOf(orders: readonly OrderModel[]): readonly OrderModel[] {
  return orders
    .filter(({ orderStatus }) => !isOrderInACompletedState(orderStatus))
    .toSorted(orderBy(({ createdAt }) => -createdAt.getTime()))
    .slice(0, mostOrders)
}
