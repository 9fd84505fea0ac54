import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import styles from './order_history_shimmer.module.css'

/** Stands in for the history while it loads. */
export function OrderHistoryShimmer() {
  return (
    <CustomShimmer>
      {[1, 2].map((part) => (
        <div key={part} className={styles.part}>
          <ShimmerShape width="65%" height={15} />
          <CardOrderHistoryShimmer />
          <CardOrderHistoryShimmer />
        </div>
      ))}
    </CustomShimmer>
  )
}

/** Stands in for the card of one order. */
export function CardOrderHistoryShimmer() {
  return (
    <div className={styles.card}>
      <div className={styles.kind} />
      <ShimmerShape width="85%" height={15} />
      <ShimmerShape width="50%" height={15} />
      <ShimmerShape width="50%" height={15} />
      <ShimmerShape width="50%" height={15} />
    </div>
  )
}
