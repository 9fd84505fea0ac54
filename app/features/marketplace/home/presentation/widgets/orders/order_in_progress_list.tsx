import { useEffect, useState } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { useHasStood } from '@/app/core/routes/use_is_settled'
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
import styles from './order_in_progress_list.module.css'
import { OrdersInProgress } from './orders_in_progress'

/** The customer's latest orders under way. With the first of them it unfolds, and it folds behind the last. */
export default function OrderInProgressList() {
  const page = usePage()
  const cubit = useCubit(OrdersInProgressCubit)
  const orders = useCubitState(OrdersInProgressCubit)
  useEffect(() => void cubit.getOrders(), [cubit])
  useResumed(() => void cubit.getOrders())
  useReconnected(() => cubit.getOrders())
  // With its shops, home loads its orders anew.
  useCubitListener(FeatureCubit, ({ status }) => void (status === 'loading' && cubit.getOrders()))

  const isOpen = latestOf(orders).length > 0
  useEffect(() => {
    if (isOpen) OrderPage.load().catch(() => {})
  }, [isOpen])
  const hasStood = useHasStood(isOpen, 600, isOpen)
  // What folds still shows the last orders.
  const [drawn, setDrawn] = useState(orders)
  if (isOpen && orders !== drawn) setDrawn(orders)

  return (
    <section
      className={styles.fold}
      data-is-open={isOpen}
      data-is-moving={!hasStood}
      aria-label={translate('order_status_list_title')}
    >
      <div className={styles.orders}>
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
        {latestOf(drawn).map((order) => (
          <OrdersInProgress key={order.id} order={order} />
        ))}
      </div>
    </section>
  )
}

function latestOf(orders: readonly OrderModel[]): readonly OrderModel[] {
  return orders
    .filter(({ orderStatus }) => !isOrderInACompletedState(orderStatus))
    .toSorted(orderBy(({ createdAt }) => -createdAt.getTime()))
    .slice(0, 2)
}
