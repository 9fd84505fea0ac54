import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import styles from './market_checkout_costs_loading.module.css'

/** The widths of each line's name and amount; the last is the total. */
const lines = [
  [80, 60],
  [120, 80],
  [100, 60],
  [55, 45],
  [90, 60],
  [60, 100],
] as const

export function MarketCheckoutCostsLoading() {
  return (
    <CustomShimmer>
      <div className={styles.lines}>
        {lines.map(([name, amount], index) => (
          <div key={name} className={styles.line}>
            <ShimmerShape width={name} height={18} />
            <ShimmerShape width={amount} height={index === lines.length - 1 ? 30 : 18} />
          </div>
        ))}
      </div>
    </CustomShimmer>
  )
}
