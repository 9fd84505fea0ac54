import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import styles from './shared_loading_cards.module.css'

/** Stands in for cards that are still loading. */
export function SharedLoadingCards() {
  return (
    <CustomShimmer>
      {[1, 2, 3].map((card) => (
        <WalletCardShimmer key={card} />
      ))}
    </CustomShimmer>
  )
}

function WalletCardShimmer() {
  return (
    <div className={styles.card}>
      <ShimmerShape width={25} height={25} borderRadius="50%" />
      <div className={styles.texts}>
        <ShimmerShape height={12} />
        <ShimmerShape height={12} />
      </div>
      <ShimmerShape width={25} height={25} borderRadius="50%" />
    </div>
  )
}
