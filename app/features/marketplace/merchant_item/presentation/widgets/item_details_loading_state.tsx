import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import styles from './item_details_loading_state.module.css'

/** The options of an item in grey. */
export function ItemDetailsLoadingState() {
  return (
    <CustomShimmer>
      <div className={styles.body}>
        <div className={styles.units}>
          <ShimmerShape width={90} height={18} />
          <ShimmerShape width={118} height={46} borderRadius={14} />
        </div>
        <ItemDeailsLoadingAttachment widths={[112, 84]} />
        <ItemDeailsLoadingAttachment widths={[112, 84, 90, 115, 151, 98]} />
        <ShimmerShape width={207} height={18} />
        <div className={styles.card}>
          <ShimmerShape width="100%" height={12} />
          <ShimmerShape width={142} height={12} />
        </div>
        <ShimmerShape width="100%" height={56} borderRadius={28} />
      </div>
    </CustomShimmer>
  )
}

/** An option group. */
function ItemDeailsLoadingAttachment({ widths }: { widths: readonly number[] }) {
  return (
    <div className={styles.card}>
      <div className={styles.title}>
        <ShimmerShape width={127} height={18} />
        <ShimmerShape width={45} height={12} />
      </div>
      {widths.map((width) => (
        <div key={width} className={styles.option}>
          <ShimmerShape width={21} height={21} borderRadius={3} />
          <ShimmerShape width={width} height={12} />
        </div>
      ))}
    </div>
  )
}
