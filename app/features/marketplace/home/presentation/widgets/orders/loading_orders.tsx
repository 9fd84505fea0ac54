import { preferences } from '@/app/core/preferences/preferences'
import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import styles from './order_in_progress_list.module.css'
import cardStyles from './orders_in_progress.module.css'

/** How many orders home shows. */
export const mostOrders = 2

/** Stands in for the orders that were last known to be under way, if any. */
export function LoadingOrders() {
  const cards = Array.from({ length: Math.min(preferences.ordersUnderWay, mostOrders) }, (_, index) => (
    <div key={index} className={cardStyles.order}>
      <div className={cardStyles.kind}>
        <ShimmerShape height={53} borderRadius={11} />
      </div>
      <div className={cardStyles.texts}>
        <ShimmerShape width={110} height={12} />
      </div>
      <ShimmerShape width={90} height={25} borderRadius={13} />
    </div>
  ))
  if (cards.length === 0) return null
  return (
    <CustomShimmer>
      <div className={styles.orders}>
        <div className={styles.title}>
          <ShimmerShape width={150} height={16} />
        </div>
        {cards}
      </div>
    </CustomShimmer>
  )
}
